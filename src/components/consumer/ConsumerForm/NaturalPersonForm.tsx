/*
 * Lays out the fields for a person: text inputs that `Field` ties to the form, and a toggle group
 * for the gender that registers itself. All of them share the form's context, which also tells
 * whether the profile is optional and the labels change.
 */
import { useController } from 'react-hook-form';
import { CompositionColor } from '@/api/enums.generated';
import { Container } from '@/components/Container/Container';
import { FieldError } from '@/components/FieldError/FieldError';
import { Text } from '@/components/Text/Text';
import { ToggleGroup } from '@/components/ToggleGroup/ToggleGroup';
import { useConsumerForm } from './ConsumerFormProvider';
import { EmailField, Field } from './Field';

/**
 * The return key leads from the name to the birth date and from the e-mail address to the phone
 * number. The chain breaks in between because the gender has no text input to focus. The birth
 * date therefore has no `next` and its input blurs on return, though its key still reads "next".
 */
export function NaturalPersonForm() {
  // The labels with this suffix lack the asterisk that marks required fields.
  const labelSuffix = useConsumerForm().changeRequiredFields ? '_club' : '';
  return (
    <>
      <Field
        name="cpf"
        label="screen.register.natural_person_validation.cpf"
        testID="cpfInput"
        editable={false}
        next="completeName"
      />
      <Field
        name="completeName"
        label="screen.register.natural_person_validation.complete_name"
        testID="completeNameInput"
        mask="NO_SPECIAL_CHARACTERS"
        autoCapitalize="words"
        autoComplete="name"
        autoFocus
        next="birthDate"
      />
      <Field
        name="birthDate"
        label={`screen.register.natural_person_validation.birth_date${labelSuffix}`}
        testID="birthDateInput"
        mask="DATE"
        keyboardType="number-pad"
        autoComplete="birthdate-full"
        returnKeyType="next"
      />
      <Gender label={`screen.register.natural_person_validation.gender${labelSuffix}`} />
      <EmailField label="screen.register.natural_person_validation.email" testID="emailInput" next="phoneNumber" />
      <Field
        name="phoneNumber"
        label={`screen.register.natural_person_validation.phone_number${labelSuffix}`}
        testID="phoneNumberInput"
        mask="PHONE"
        keyboardType="numeric"
        autoComplete="tel"
      />
    </>
  );
}

/**
 * The gender choice. It isn't an `Input`, so it connects to the form with `useController` and
 * shows its own error. Without a blur handler, it's a change of the value, not leaving the field,
 * that reports to the form.
 */
function Gender({ label }: { label: string }) {
  const { control, colorScheme } = useConsumerForm();
  const { field, fieldState } = useController({ name: 'gender', control });
  // The toggles take the colour opposite to the form's, to stand out: a secondary form gets
  // primary ones, and any other, also one without a scheme, gets secondary ones.
  const accent = colorScheme === CompositionColor.SECONDARY ? CompositionColor.PRIMARY : CompositionColor.SECONDARY;
  return (
    <Container mb="t5" gap="t1">
      <Text fontWeight="600" colorScheme={colorScheme}>
        {label}
      </Text>
      <ToggleGroup.Root value={field.value} onValueChange={field.onChange} colorComposition={accent}>
        <ToggleGroup.Item value="F">screen.register.natural_person_validation.gender_female</ToggleGroup.Item>
        <ToggleGroup.Item value="M">screen.register.natural_person_validation.gender_male</ToggleGroup.Item>
        <ToggleGroup.Item value="U">screen.register.natural_person_validation.gender_not_inform</ToggleGroup.Item>
      </ToggleGroup.Root>
      <FieldError message={fieldState.error?.message} labelColorScheme={colorScheme} />
    </Container>
  );
}
