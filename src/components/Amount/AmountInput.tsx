/*
 * Draws an amount that the shopper can edit, with the currency symbol as separate text beside the
 * input. The caller owns the text: each edit goes out through `onChangeText` and comes back as
 * `value`. Only the selection is kept here, and a caret without a range is put at the end of
 * `value` on each render.
 */
import { useState, type Ref } from 'react';
import { TextInput, useWindowDimensions, type TextInputProps } from 'react-native';
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { device } from '@/platform/device';
import { useTheme, type Color } from '@/theme';
import { translate } from '@/translations';
import { currency } from '@/utils/currency';

type AmountInputProps = Pick<TextInputProps, 'onBlur' | 'onSubmitEditing' | 'editable'> & {
  ref?: Ref<TextInput>;
  accessibilityLabel: string;
  /** The formatted number, without the currency symbol. */
  value: string;
  onChangeText: (text: string) => void;
  color: Color;
};

export type AmountField = TextInput;

/**
 * Equal ends mean that no range is selected. Their position doesn't matter, as the caret then goes
 * to `value.length`.
 */
const NO_SELECTION = { start: 0, end: 0 };

/** An editable `Amount`. Digits enter from the right, so the caret stays at the end; a range can still be selected. */
export function AmountInput({ value, onChangeText, color, ...props }: AmountInputProps) {
  const { palette, fonts } = useTheme();
  const { fontScale } = useWindowDimensions();
  const [selection, setSelection] = useState(NO_SELECTION);
  // Only the part before the space is used, so the zero never shows.
  const [symbol] = currency(0).split(' ');
  const textColor = palette[color] ?? color;
  // Also sets the input's width: five characters at a font scale of 1 give (5 + 0.5) * 0.6 = 3.3
  // times this size. The extra half keeps an empty input from having no width.
  const fontSize = fonts.text.sizes['5xl'];

  return (
    <Container flexDirection="row" alignItems="center" justifyContent="center" gap="t2">
      <Text raw fontSize="xl" fontWeight="600" color={color}>
        {symbol}
      </Text>
      <TextInput
        {...props}
        value={value}
        onChangeText={(text) => {
          // A selected range holds offsets into the old text. Dropping it sends the caret to the
          // end of the new one.
          setSelection(NO_SELECTION);
          onChangeText(text);
        }}
        selection={selection.start === selection.end ? { start: value.length, end: value.length } : selection}
        onSelectionChange={({ nativeEvent }) => setSelection(nativeEvent.selection)}
        keyboardType="number-pad"
        returnKeyType={device.os === 'ios' ? 'go' : 'done'}
        inputAccessoryViewButtonLabel={translate('component.button.ok')}
        cursorColor={textColor}
        selectionColor={textColor}
        style={{
          // A `TextInput` doesn't size itself to its text.
          width: (value.length + 0.5) * fontSize * fontScale * 0.6,
          flexShrink: 1,
          padding: 0,
          textAlign: 'center',
          color: textColor,
          fontFamily: fonts.text.family,
          fontSize,
          fontWeight: '700',
        }}
      />
    </Container>
  );
}
