/*
 * Lets a form row look like an input while the editing happens elsewhere: it holds no state and
 * only reports presses. The value, or the translated placeholder in its place, feeds both the
 * visible text and the button's accessibility label, so the two can't drift apart.
 */
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import type { Color } from '@/theme';
import { translate, type TranslationKey } from '@/translations';

interface FieldButtonProps {
  label: TranslationKey;
  value?: string | null;
  placeholder: TranslationKey;
  placeholderColor?: Color;
  onPress: () => void;
}

/** A label and a framed value. A press opens the sheet in which it's edited. */
export function FieldButton({ label, value, placeholder, placeholderColor = 'gray.600', onPress }: FieldButtonProps) {
  // Uses || rather than ??, so an empty string counts as missing, as null does. The style below
  // tests the same value: a missing one is italic in placeholderColor, a present one upright.
  const displayText = value || translate(placeholder);
  return (
    <Container flexDirection="row" alignItems="center" gap="t3">
      <Text aria-hidden flexShrink={1} fontWeight="500">
        {label}
      </Text>
      <Touchable
        accessibilityLabel={`${translate(label)} ${displayText}`}
        flex={1}
        minWidth={160}
        minHeight={44}
        px="t3"
        flexDirection="row"
        alignItems="center"
        gap="t2"
        borderWidth={1}
        borderColor="gray.400"
        borderRadius={8}
        onPress={onPress}
      >
        <Text raw flex={1} fontStyle={value ? 'normal' : 'italic'} color={value ? 'gray.800' : placeholderColor}>
          {displayText}
        </Text>
        <AwesomeIcon icon="pen" size="xs" color="gray.600" />
      </Touchable>
    </Container>
  );
}
