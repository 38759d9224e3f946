/*
 * Draws a label, a bordered box with the text of the selected item, and a line for the error. The
 * box also contains the `OptionPicker`, which does the actual choosing, while the drawn text is
 * hidden from accessibility. No state is kept here: the selection comes in through `value`.
 */
import type { CompositionColor } from '@/api/enums.generated';
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Container } from '@/components/Container/Container';
import { FieldError } from '@/components/FieldError/FieldError';
import { OptionPicker } from '@/components/OptionPicker/OptionPicker';
import type { OptionPickerProps } from '@/components/OptionPicker/types';
import { Text } from '@/components/Text/Text';
import { useTheme } from '@/theme';
import type { TranslationKey } from '@/translations';

/**
 * The test ID is left out because it's taken from the accessibility label; the label and error add
 * `Label` and `Error` to it.
 */
interface SelectProps extends Omit<OptionPickerProps, 'testID'> {
  label: TranslationKey;
  labelColorScheme?: CompositionColor;
  error?: string;
  flex: number;
}

/** A picker that looks like the fields around it. */
export function Select({ label, labelColorScheme, error, flex, ...picker }: SelectProps) {
  // An item's value can be a number while `value` is a string, so they're compared as strings:
  // 5300108 matches '5300108'. Without a match the box stays empty.
  const { items, value, disabled, accessibilityLabel: testID } = picker;
  const { input } = useTheme();
  return (
    <Container flex={flex} gap="t1">
      <Text
        testID={`${testID}Label`}
        fontWeight="600"
        colorScheme={labelColorScheme}
        color={disabled ? 'gray.500' : undefined}
      >
        {label}
      </Text>
      <Container
        bg="white"
        borderWidth={1}
        borderColor={error ? input.borderErrorColor : input.borderColor}
        borderRadius={8}
      >
        <Container aria-hidden flexDirection="row" alignItems="center" gap="t2" minHeight={46} px="t4">
          <Text raw flex={1} numberOfLines={1} fontSize="md">
            {items.find((item) => String(item.value) === value)?.label ?? ''}
          </Text>
          {!disabled && <AwesomeIcon icon="chevron-down" size="sm" color="gray.600" />}
        </Container>
        <OptionPicker {...picker} testID={testID} />
      </Container>
      <FieldError testID={`${testID}Error`} message={error} labelColorScheme={labelColorScheme} />
    </Container>
  );
}
