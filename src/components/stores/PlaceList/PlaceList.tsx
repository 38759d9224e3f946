/*
 * Lays out a screen with a title, a search field, an optional button and a list. The search text
 * is local state, and the items are filtered by it on each render, so callers pass the full list
 * and don't learn what was typed. Loading, failure, gap and keys go on to `List` as they are. A
 * failure also hides the search field, as there's nothing to filter then.
 */
import { useState, type ReactNode } from 'react';
import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { List, type ListProps } from '@/components/List/List';
import { Screen } from '@/components/Screen/Screen';
import { SearchInput } from '@/components/SearchInput/SearchInput';
import { ShimmerList } from '@/components/ShimmerList/ShimmerList';
import { Text } from '@/components/Text/Text';
import type { Color } from '@/theme';
import { readingColumn } from '@/theme';
import { translate, type TranslationKey } from '@/translations';
import { matchesName } from '../places';

/**
 * The label is a translation key, whereas the accessibility label is passed on as a finished text.
 */
interface AlternativeAction {
  label: TranslationKey;
  accessibilityLabel: string;
  testID: string;
  onPress: () => void;
}

interface PlaceListProps<Item> extends Pick<ListProps<Item>, 'keyExtractor' | 'gap' | 'loading' | 'failure'> {
  title: TranslationKey;
  placeholder: TranslationKey;
  /** Defaults to the placeholder. */
  searchLabel?: string;
  searchTestID: string;
  /** A button for finding a store in another way. */
  alternativeAction?: AlternativeAction | false;
  /**
   * The unfiltered list. An item whose name is null or missing is left out even while the search
   * is empty.
   */
  items: Item[];
  /**
   * Also covers a search that matches nothing.
   */
  empty: TranslationKey;
  /** Replaces `empty` while nothing is searched for. Already translated. */
  emptyUnsearched?: string;
  bgStatusBar?: Color;
  renderItem: (item: Item, index: number) => ReactNode;
}

/** A list of places to choose from, with a search field to filter them. */
export function PlaceList<Item extends { name?: string | null }>({
  title,
  placeholder,
  searchLabel = translate(placeholder),
  searchTestID,
  alternativeAction,
  items,
  empty,
  emptyUnsearched,
  bgStatusBar = 'client.primary.backgroundColor',
  ...list
}: PlaceListProps<Item>) {
  // Kept outside the check for a failure, so the typed text survives while the field is hidden.
  // Upper and lower case are equal but accents count: "SUM" finds "Sumaré", "sumare" doesn't.
  const [search, setSearch] = useState('');
  return (
    <Screen noScroll noScrollContentPadding="t0" bgStatusBar={bgStatusBar}>
      <Container {...readingColumn} px="t5" pt="t5" pb="t2" gap="t4">
        <Text role="heading" fontSize="2xl" fontWeight="600">
          {title}
        </Text>
        {!list.failure && (
          <SearchInput
            value={search}
            onChangeText={setSearch}
            placeholder={placeholder}
            accessibilityLabel={searchLabel}
            testID={searchTestID}
          />
        )}
        {alternativeAction && (
          <Button
            variant="cancel"
            color="client.primary.backgroundColor"
            borderWidth={1}
            borderColor="client.primary.backgroundColor"
            testID={alternativeAction.testID}
            accessibilityLabel={alternativeAction.accessibilityLabel}
            onPress={alternativeAction.onPress}
          >
            {alternativeAction.label}
          </Button>
        )}
      </Container>
      <List
        items={items.filter(matchesName(search))}
        placeholder={<ShimmerList />}
        empty={
          <Text raw textAlign="center" fontSize="lg" fontWeight="700" mt="t8">
            {(!search && emptyUnsearched) || translate(empty)}
          </Text>
        }
        showsVerticalScrollIndicator={false}
        px="t5"
        pt="t2"
        pb="t5"
        {...list}
      />
    </Screen>
  );
}
