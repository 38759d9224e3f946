/*
 * Lets the shopper choose how much of the inactive cashback to activate. The available amount goes
 * into useActivationForm, which returns the field's state and a submit function shared by the
 * button and the keyboard's submit key. Whether the keyboard is visible decides what the two
 * buttons say and do: change the amount and continue, or cancel the edit and confirm it.
 */
import { useRef } from 'react';
import { GET_USER_CASHBACK_QUERY } from '@/api';
import { useCachedQuery } from '@/client/local/useCachedQuery';
import { AmountInput, type AmountField } from '@/components/Amount/AmountInput';
import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { ModalPage } from '@/components/ModalScreen/ModalPage';
import { useModalHeader } from '@/components/ModalScreen/useModalHeader';
import { Text } from '@/components/Text/Text';
import { FlowObservations } from '@/components/stores/FlowObservations/FlowObservations';
import { useKeyboardVisibility } from '@/hooks/useKeyboardVisibility';
import { useRedirectToLogin } from '@/hooks/useRedirectToLogin';
import { translate } from '@/translations';
import { fromAvailable } from '../status';
import { wholeCents } from './amount';
import { useActivationForm } from './useActivationForm';

export function CashbackActivation() {
  useModalHeader();
  useRedirectToLogin();
  // Read from the cached balance query; a missing balance or amount counts as 0. The same value
  // limits the form and is shown under the field, so the two agree.
  const available = wholeCents(useCachedQuery(GET_USER_CASHBACK_QUERY)?.getUserCashback?.inactivated_amount ?? 0);
  const [form, submit] = useActivationForm(available);
  const { visible: isTyping, dismiss } = useKeyboardVisibility();
  // Lets the change button focus the field, which brings up the keyboard and so switches both
  // buttons to their typing state.
  const field = useRef<AmountField>(null);

  // Drops the typed amount and hides the keyboard; isTyping then turns false, and the buttons
  // return to their first state. The modal stays open.
  const cancel = () => {
    form.reset();
    dismiss();
  };

  // An error disables the second button only during typing. With the keyboard hidden, the button
  // stays enabled and a press still goes through submit.
  return (
    <ModalPage
      controls={
        // The same two buttons in both states, so that the one that Tab has just reached keeps the focus.
        <>
          <Button
            variant="cancel"
            {...(isTyping && { color: 'danger.color', borderColor: 'danger.color' })}
            onPress={() => (isTyping ? cancel() : field.current?.focus())}
          >
            {isTyping ? 'component.button.cancel' : 'screen.cashback_activation.change_amount_btn'}
          </Button>
          <Button loading={form.isSubmitting} disabled={isTyping && Boolean(form.error)} onPress={submit}>
            {isTyping ? 'screen.cashback_activation.update_value_btn' : 'component.button.continue'}
          </Button>
        </>
      }
    >
      <Container alignItems="center" gap="t2">
        <Text fontSize="xs" fontWeight="600" color="gray.600">
          screen.cashback_activation.title
        </Text>
        <AmountInput
          ref={field}
          accessibilityLabel={translate('screen.cashback_activation.title')}
          color="success.color"
          value={form.value}
          onChangeText={form.change}
          onBlur={form.touch}
          onSubmitEditing={submit}
        />
        <Text raw fontSize="xs" fontWeight="600" color="gray.600">
          {fromAvailable(available)}
        </Text>
        {form.error && (
          <Text raw role="alert" color="danger.color" textAlign="center">
            {form.error}
          </Text>
        )}
      </Container>
      <Text fontSize="md" color="gray.600" textAlign="center">
        screen.cashback_activation.subtitle
      </Text>
      <FlowObservations defaultObservation="screen.cashback_activation.disclaimer" />
    </ModalPage>
  );
}
