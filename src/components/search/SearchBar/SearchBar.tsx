import { useEffect, useRef } from 'react';
import { Keyboard, type View } from 'react-native';
import { Button } from '@/components/Button/Button';
import { Container, type ContainerProps } from '@/components/Container/Container';
import { BarcodeButton } from '@/components/search/BarcodeButton/BarcodeButton';
import { Filter, type FilterProps } from '@/components/search/Filter/Filter';
import { VoiceRecognizer } from '@/components/search/VoiceRecognizer/VoiceRecognizer';
import { SearchInput } from '@/components/SearchInput/SearchInput';
import { keyboard } from '@/platform/keyboard';
import { translate, type TranslationKey } from '@/translations';
import { focusLeaves } from './focusLeaves';
import { RecentSearches } from './RecentSearches';
import { SearchBarProvider, useSearchBar, type SearchBarProviderProps } from './SearchBarProvider';

interface BarProps {
  showBarcode?: boolean;
  showRecentSearches?: boolean;
  searchPlaceholder?: TranslationKey;
  /** For a screen that was opened to search. It has no cancel button, since there's nothing to cancel. */
  autoFocus?: boolean;
  pb?: ContainerProps['pb'];
}

export type SearchBarProps = BarProps &
  Omit<SearchBarProviderProps, 'children'> &
  (({ showFilters?: true } & FilterProps) | { showFilters: false });

/** Passes terms to the screen, whether typed, spoken or recent, and adds the screen's filters to its header. */
export function SearchBar(props: SearchBarProps) {
  return (
    <SearchBarProvider {...props}>
      <Bar {...props} />
      {props.showFilters !== false && <Filter filters={props.filters} onApplyFilters={props.onApplyFilters} />}
    </SearchBarProvider>
  );
}

function Bar({
  showBarcode = false,
  showRecentSearches = true,
  searchPlaceholder = 'screen.search.search_placeholder',
  autoFocus = false,
  pb = 't4',
}: BarProps) {
  const { inputRef, search, isInputFocused, recentSearches, ...bar } = useSearchBar();
  const container = useRef<View>(null);
  const onBlur = (event: unknown) => focusLeaves(container.current, event) && bar.onToggleInputFocused(false);

  // On Android, Back closes the keyboard but leaves the focus in the field: the recent searches would still cover the
  // results. A screen that was opened to search has no results yet.
  useEffect(() => {
    if (!isInputFocused || autoFocus) return;
    const listener = Keyboard.addListener('keyboardDidHide', keyboard.dismiss);
    return () => listener.remove();
  }, [isInputFocused, autoFocus]);

  return (
    <Container {...{ ref: container }} onBlur={onBlur}>
      <Container flexDirection="row" alignItems="center" gap="t2" px="t4" pt="t4" pb={pb}>
        <SearchInput
          ref={inputRef}
          testID="search"
          accessibilityLabel={translate('accessibility.component.search_bar.input')}
          placeholder={searchPlaceholder}
          value={search}
          autoFocus={autoFocus}
          autoCapitalize="none"
          canClear={isInputFocused}
          minHeight={40}
          ContainerProps={{ flex: 1 }}
          onChangeText={bar.onChangeSearch}
          onFocus={() => bar.onToggleInputFocused(true)}
          onBlur={onBlur}
          onSubmitEditing={() => bar.onSubmitSearch()}
        >
          <VoiceRecognizer onRecognitionEnd={bar.onSubmitSearch} />
          {showBarcode && <BarcodeButton />}
        </SearchInput>
        {isInputFocused && !autoFocus && (
          <Container {...keyboard.keepsFocus}>
            <Button size="xs" variant="default" onPress={bar.onCancel}>
              component.button.cancel
            </Button>
          </Container>
        )}
      </Container>
      {showRecentSearches && isInputFocused && recentSearches.length > 0 && <RecentSearches />}
    </Container>
  );
}
