/*
 * Holds the state and actions of the profile screen and shares them through one context. One hook
 * saves the form: it gets the values from the form's own submit function, builds the update, sends
 * it and goes back. The other steps through the deletion, with a single `sheet` value that lets at
 * most one sheet be open. Leaving the success sheet is what ends the session.
 */
import { useRef, useState, type ReactNode } from 'react';
import { useCreateConsumerDeleteRequestMutation } from '@/api';
import { failureText } from '@/client/operations';
import type { SubmitConsumerForm } from '@/components/consumer/ConsumerForm/ConsumerFormProvider';
import { consumerDataParser, kindOf } from '@/components/consumer/ConsumerForm/values';
import { useBiometric } from '@/hooks/useBiometric';
import { useNavigator } from '@/hooks/useNavigator';
import { useSingleRun } from '@/hooks/useSingleRun';
import { useSnackBar } from '@/hooks/useSnackBar';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { translate } from '@/translations';
import { requiredContext } from '@/utils/requiredContext';

/** Saves what the shopper changed in the form. */
function useSaving() {
  const { consumerData: consumer, updateConsumer } = useConsumer();
  const { back } = useNavigator();
  const { showSnackbar } = useSnackBar();
  const [status, onFormStatusChange] = useState({ isDirty: false, isValid: false });
  // A ref, because a new submit function from the form needs no render. Until the form has
  // registered one, saving does nothing.
  const submitForm = useRef<SubmitConsumerForm>(undefined);

  const handleSave = async () => {
    const values = await submitForm.current?.();
    if (!values || !consumer) return;
    const { email } = values;
    // The e-mail address is sent only if it differs from the stored one without its outer spaces.
    // A stored address with a trailing space thus counts as unchanged, while a capital letter
    // counts as a change.
    const data = {
      ...consumerDataParser(kindOf(consumer), values),
      ...(email !== consumer.email?.trim() && { email }),
    };
    // A falsy result ends the save without a message or navigation, so the changes stay in the
    // form.
    if (!(await updateConsumer(data))) return;
    showSnackbar(translate('screen.my_profile.success_save_msg'), 'success');
    back();
  };

  const showError = (error: unknown) => {
    // Without a reason, the fields themselves show what's wrong.
    if (!error) return;
    const message = failureText(error);
    const isTaken = /another user/i.test(message);
    showSnackbar(isTaken ? translate('screen.register.legal_person_validation.email_unique') : message, 'danger');
  };

  const [onSave, isSaving] = useSingleRun(() => handleSave().catch(showError));

  return {
    ...status,
    isSaving,
    onFormStatusChange,
    onSubmit: (submit: SubmitConsumerForm) => void (submitForm.current = submit),
    onSave,
    onCancel: back,
  };
}

/** Asks for confirmation, requests the deletion of the account, says that it will happen and ends the session. */
function useDeletion() {
  const { handleLogout } = useConsumer();
  const { navigateHome } = useNavigator();
  const { showSnackbar } = useSnackBar();
  const { deleteCredential } = useBiometric();
  const [sheet, setSheet] = useState<'question' | 'success'>();

  const [requestDeletion] = useCreateConsumerDeleteRequestMutation({
    // The saved login goes as soon as the request is accepted, without waiting for the removal.
    // The session stays until the success sheet is closed.
    onCompleted() {
      void deleteCredential();
      setSheet('success');
    },
    onError(error) {
      const message = failureText(error);
      const isPending = message === 'This user already has a pending delete data request';
      showSnackbar(isPending ? translate('screen.my_profile.invalid_delete_request') : message, 'danger');
      navigateHome();
    },
  });
  // The back end would refuse a second request, and `onError` would go home without the logout.
  const [onConfirmDeleteAccount, deletingAccount] = useSingleRun(() => requestDeletion());

  return {
    showDeleteAccountSheet: sheet === 'question',
    showDeleteSuccessSheet: sheet === 'success',
    deletingAccount,
    onConfirmDeleteAccount,
    onOpenDeleteAccountSheet: () => setSheet('question'),
    // Closes only the question. If a close event comes after the request has succeeded, `current`
    // is 'success' and that sheet stays open.
    onCloseDeleteAccountSheet: () => setSheet((current) => (current === 'question' ? undefined : current)),
    onCloseDeleteSuccessSheet() {
      setSheet(undefined);
      // In this order, because the profile redirects to the login after a logout.
      navigateHome();
      void handleLogout();
    },
  };
}

export const [MyProfileContext, useMyProfile] = requiredContext<
  ReturnType<typeof useSaving> & ReturnType<typeof useDeletion>
>('MyProfileProvider');

/**
 * Both hooks run in the provider's render and their results are merged, so their keys must differ:
 * a shared key would take the value from `useDeletion`.
 */
export const MyProfileProvider = ({ children }: { children: ReactNode }) => (
  <MyProfileContext value={{ ...useSaving(), ...useDeletion() }}>{children}</MyProfileContext>
);
