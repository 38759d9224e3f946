/*
 * Binds a security code and a choice of installments to React Hook Form. The first is an input
 * with preset props. The second keeps the chosen label as the form's value, while whether its
 * sheet is open is state of its own. Its options come from `installmentList`, and the current one
 * is found by comparing text, so a form's default must be built with `parserInstallments`.
 */
import { useState } from 'react';
import { useController, type FieldValues } from 'react-hook-form';
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { BottomSheetNew, ScrollView } from '@/components/BottomSheetNew/BottomSheetNew';
import { Container } from '@/components/Container/Container';
import { Input, type InputProps } from '@/components/Input/Input';
import { labelText } from '@/components/Input/labelText';
import { RadioRow } from '@/components/RadioRow/RadioRow';
import { Separator } from '@/components/Separator/Separator';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { useTheme, type RawColor } from '@/theme';
import { translate } from '@/translations';
import { installmentList } from './cardRules';

/* Fields that the forms for new and for saved cards share. */

export function SecurityCodeInput<Values extends FieldValues>(props: InputProps<Values>) {
  return (
    <Input
      bottomSheet
      label="screen.checkout.payment_method.credit_form.cvv"
      mask="ONLY_NUMBERS"
      keyboardType="number-pad"
      maxLength={4}
      autoComplete="off"
      {...props}
    />
  );
}

/**
 * A missing `max` leaves the sheet without options; it doesn't mean that there is no limit.
 */
type PickerProps<Values extends FieldValues> = Pick<InputProps<Values>, 'name' | 'control'> & { max?: number | null };

/** The select for the installments: pressing it opens a sheet with the options. */
export function Picker<Values extends FieldValues>({ name, control, max }: PickerProps<Values>) {
  // The value is the translated label and not a number, so whoever reads the form has to convert
  // it with `installmentsOf`.
  const { value, onChange } = useController({ name, control }).field;
  const { borderColor } = useTheme().input;
  const [isOpen, setIsOpen] = useState(false);
  // Spoken by the button together with the current value, which is why the visible text above it
  // is hidden from screen readers.
  const label = translate('screen.checkout.payment_method.credit_form.installments');
  // The only place that changes the value: closing the sheet in another way keeps the earlier
  // choice.
  const choose = (option: string) => {
    onChange(option);
    setIsOpen(false);
  };

  // The option's text is its key and also decides which row is checked, so the translation has to
  // give each number a different label.
  return (
    <Container mb="t5" gap="t1">
      <Text raw aria-hidden testID={`${name}Label`} fontWeight="600">
        {labelText(label, false)}
      </Text>
      <Touchable
        accessibilityLabel={`${label}: ${value}`}
        testID={name}
        minHeight={48}
        px="t4"
        flexDirection="row"
        alignItems="center"
        borderWidth={1}
        borderRadius={8}
        borderColor={borderColor as RawColor}
        onPress={() => setIsOpen(true)}
      >
        <Text raw flex={1} fontSize="md">
          {value}
        </Text>
        <Separator dir="vertical" color="gray.300" my="t3" mx="t4" />
        <AwesomeIcon icon="caret-down" color="client.secondary.backgroundColor" />
      </Touchable>
      <BottomSheetNew
        open={isOpen}
        onClose={() => setIsOpen(false)}
        title="screen.checkout.payment_method.installments_modal_title"
      >
        <ScrollView accessibilityRole="radiogroup">
          {installmentList(max).map((option, index) => (
            <RadioRow
              raw
              key={option}
              testID={`${option}-${index}`}
              title={option}
              checked={option === value}
              onPress={() => choose(option)}
            />
          ))}
        </ScrollView>
      </BottomSheetNew>
    </Container>
  );
}
