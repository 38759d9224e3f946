/*
 * Renders a text field with an icon laid over its start and a strip of controls over its end. The
 * caller owns the text: typing and clearing go out through `onChangeText` and return as `value`,
 * which also decides whether the strip offers the children or the clear button. The strip's
 * measured width flows back into the field's padding, so that long text doesn't run beneath the
 * controls. One inner ref serves the caller, the clear button and the delayed focus.
 */
import { useEffect, useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react';
import { ActivityIndicator, TextInput, type TextInputProps } from 'react-native';
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Container, type ContainerProps } from '@/components/Container/Container';
import { IconButton } from '@/components/IconButton/IconButton';
import { device } from '@/platform/device';
import { splitKitStyle, useTheme, type KitStyleProps } from '@/theme';
import { translate, type TranslationKey } from '@/translations';

/**
 * The placeholder is a translation key, but the accessibility label is text that is ready to be
 * read out. Style props of the theme take the place of `style`.
 */
export type SearchInputProps = Omit<TextInputProps, 'style' | 'placeholder' | keyof KitStyleProps> &
  KitStyleProps & {
    ref?: Ref<TextInput>;
    value: string;
    onChangeText: (text: string) => void;
    placeholder: TranslationKey;
    accessibilityLabel: string;
    loading?: boolean;
    canClear?: boolean;
    /** For the box around the field. */
    ContainerProps?: ContainerProps;
    /** Other ways to search, at the end of the field while it's empty. */
    children?: ReactNode;
  };

/**
 * The distance of the controls from the right edge, and also the space between them and the text.
 */
const EDGE = 12;

/** A text field for searching. */
export function SearchInput({
  ref,
  value,
  onChangeText,
  placeholder,
  accessibilityLabel,
  testID,
  loading = false,
  canClear = true,
  autoFocus,
  ContainerProps,
  children,
  ...props
}: SearchInputProps) {
  const theme = useTheme();
  const input = useRef<TextInput>(null);
  // The component needs the ref itself, so the caller's is filled from the inner one. React
  // attaches the field before this runs, which is why `current` can be asserted.
  useImperativeHandle(ref, () => input.current!, []);
  useLateFocus(input, autoFocus);
  // A strip 40 wide gives a right padding of 52. An empty one measures 0 and leaves 12.
  const [endWidth, setEndWidth] = useState(0);
  // `rest` is spread after the defaults such as `autoCorrect`, so a caller can change those, but
  // before the value and its handler, which it can't replace. The theme styles come last in the
  // list and win over the built-in ones.
  const { style: kitStyle, rest } = splitKitStyle(props, theme);

  return (
    <Container justifyContent="center" {...ContainerProps}>
      <TextInput
        placeholderTextColor={theme.colors.gray[600]}
        autoComplete="off"
        autoCorrect={false}
        returnKeyType="search"
        autoFocus={autoFocus}
        {...rest}
        ref={input}
        testID={testID}
        accessibilityLabel={accessibilityLabel}
        placeholder={translate(placeholder)}
        value={value}
        onChangeText={onChangeText}
        style={[
          {
            width: '100%',
            minHeight: 44,
            paddingLeft: 40,
            paddingRight: endWidth + EDGE,
            borderWidth: 1,
            borderRadius: 22,
            borderColor: theme.input.borderColor,
            backgroundColor: theme.colors.white,
            color: theme.colors.gray[800],
            fontFamily: theme.fonts.text.family,
            fontSize: theme.fontSizes.md,
          },
          kitStyle,
        ]}
      />
      <Container position="absolute" left={EDGE + 2} style={{ pointerEvents: 'none' }}>
        <AwesomeIcon icon="magnifying-glass" size="md" color="gray.600" />
      </Container>
      <Container
        position="absolute"
        right={EDGE}
        flexDirection="row"
        alignItems="center"
        gap="t2"
        onLayout={({ nativeEvent }) => setEndWidth(nativeEvent.layout.width)}
      >
        {loading && (
          <ActivityIndicator
            size="small"
            testID="searchLoading"
            accessibilityLabel="searchLoading"
            color={theme.colors.client.primary.backgroundColor}
          />
        )}
        {value === '' && children}
        {value !== '' && canClear && (
          <IconButton
            iconName="xmark"
            iconSize="lg"
            iconColor="gray.600"
            testID={testID && `${testID}-clear`}
            accessibilityLabel={`${translate('component.button.clear')} ${accessibilityLabel}`}
            onPress={() => {
              // The clear button disappears once the value is empty, so focus goes back to the
              // field and typing can continue.
              onChangeText('');
              input.current?.focus();
            }}
          />
        )}
      </Container>
    </Container>
  );
}

/** Focuses the field again later: Android opens no keyboard for one that is focused before its screen has appeared. */
function useLateFocus(input: React.RefObject<TextInput | null>, autoFocus = false) {
  // Only the value at mount counts.
  const [isNeeded] = useState(autoFocus && device.os === 'android');
  // Clearing the timer on unmount means that a screen left within half a second causes no late
  // focus.
  useEffect(() => {
    if (!isNeeded) return;
    const timer = setTimeout(() => input.current?.focus(), 500);
    return () => clearTimeout(timer);
  }, [isNeeded, input]);
}
