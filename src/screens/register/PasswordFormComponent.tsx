/*
 * Collects the password, its confirmation, the choice of biometrics and the acceptance of the
 * terms, in the last step of the sign-up. The values live in the provider's form, so they outlast
 * this component, and the provider decides from them whether the next button is enabled. The terms
 * come from a query: their boxes appear once the list is there, and a retry button is shown if
 * loading it failed.
 */
import { useLayoutEffect } from 'react';
import { Checkbox } from '@/components/Checkbox/Checkbox';
import { revalidate } from '@/components/consumer/Password/newPassword';
import { PasswordInput } from '@/components/consumer/Password/PasswordInput';
import { PasswordRules } from '@/components/consumer/Password/PasswordRules';
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { TryAgain } from '@/components/TryAgain/TryAgain';
import { keyFromData } from '@/translations';
import { useRegister } from './RegisterProvider';

/** The password and the terms. */
export function PasswordFormComponent() {
  const { passwordForm, hasBiometric, terms, onRetryTerms, colorScheme } = useRegister();
  const { control, setValue, clearErrors } = passwordForm;

  // The terms must be accepted again at each visit to this step, and whenever their list changes.
  useLayoutEffect(() => {
    // One entry per term and in the same order, because `Term` binds its box by index. A layout
    // effect runs before the screen is painted, so ticks from an earlier visit don't flash up.
    const unticked = terms.map(() => ({ accepted: false }));
    setValue('terms', unticked);
    clearErrors('terms');
  }, [terms, setValue, clearErrors]);

  // A change of the password also checks the confirmation again, since the two may have stopped
  // matching although the second field wasn't touched.
  return (
    <>
      <Text role="heading" alternative fontSize="3xl" fontWeight="600" mb="t1" colorScheme={colorScheme}>
        screen.register.password.title
      </Text>
      <PasswordRules colorScheme={colorScheme} />
      <PasswordInput
        name="password"
        control={control}
        label="common.password_forms.password.label"
        labelColorScheme={colorScheme}
        testID="passwordInput"
        autoComplete="new-password"
        autoFocus
        returnKeyType="next"
        onChangeText={() => revalidate(passwordForm, 'passwordConfirmation')}
      />
      <PasswordInput
        name="passwordConfirmation"
        control={control}
        label="common.password_forms.confirm_password.label"
        labelColorScheme={colorScheme}
        testID="passwordConfirmationInput"
        autoComplete="new-password"
        returnKeyType="next"
        blurOnSubmit
      />
      {hasBiometric && (
        <Checkbox name="useBiometric" control={control} label="common.use_biometric" labelColorScheme={colorScheme} />
      )}
      {terms.length > 0 && (
        <Text role="heading" fontSize="lg" fontWeight="600" my="t2" colorScheme={colorScheme}>
          screen.register.password.club_terms
        </Text>
      )}
      {terms.map((term, index) => (
        <Term key={`${term.type}${term.version}`} index={index} />
      ))}
      {onRetryTerms && (
        <Container bg="white" borderRadius={8}>
          <TryAgain compact onPress={onRetryTerms} />
        </Container>
      )}
    </>
  );
}

/** Ticking the box opens the text of these terms. */
function Term({ index }: { index: number }) {
  const { passwordForm, terms, onShowTerm, colorScheme } = useRegister();
  // The index comes from mapping over this same list, so the entry exists.
  const term = terms[index]!;
  // A term without a label falls back to the text for its type. Unticking opens nothing, nor does
  // a term that has no content.
  return (
    <Checkbox
      name={`terms.${index}.accepted`}
      control={passwordForm.control}
      label={keyFromData(term.label || `component.terms.${term.type}`)}
      labelColorScheme={colorScheme}
      ContainerProps={{ py: 't1' }}
      showError
      onValueChange={(isTicked) => isTicked && term.content && onShowTerm(term)}
    />
  );
}
