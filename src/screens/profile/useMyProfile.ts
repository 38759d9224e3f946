/*
 * Saves the profile form of the given consumer and reports the outcome. The form registers its
 * submit function and its status here. `onSave` then asks that function for the values, sends the
 * update, and shows a message and leaves only if data came back. Anything thrown on the way ends
 * in `tell`.
 */
import { useRef, useState } from 'react';
import { useUpdateConsumerMutation } from '@/api';
import { serverMessage } from '@/client/operations';
import type { SubmitConsumerForm } from '@/components/consumer/ConsumerForm/ConsumerFormProvider';
import { consumerDataParser, kindOf } from '@/components/consumer/ConsumerForm/values';
import { useLeave } from '@/hooks/useLeave';
import { useSingleRun } from '@/hooks/useSingleRun';
import { useSnackBar } from '@/hooks/useSnackBar';
import type { Consumer } from '@/state/consumer/ConsumerContext';
import { translate } from '@/translations';

/** Saves what the shopper changed in the form. */
export function useMyProfile(consumer: Consumer) {
  const leave = useLeave();
  const { showSnackbar } = useSnackBar();
  const [update] = useUpdateConsumerMutation();
  const [status, onFormStatusChange] = useState({ isDirty: false, isValid: false });
  // Registering a submit function must not cause a render, hence a ref. Before that, `save` finds
  // no values and stops.
  const submitForm = useRef<SubmitConsumerForm>(undefined);

  const save = async () => {
    const values = await submitForm.current?.();
    if (!values) return;
    const { email } = values;
    // An unchanged e-mail address is left out: spreading `false` adds no key.
    const data = { ...consumerDataParser(kindOf(consumer), values), ...(email !== consumer.email && { email }) };
    if (!(await update({ variables: { data } })).data) return;
    showSnackbar(translate('screen.my_profile.success_save_msg'), 'success');
    leave();
  };

  const tell = (problem: unknown) => {
    // Without a reason the fields show what is wrong.
    if (!problem) return;
    // The server's own message comes first and the general text is the fallback. The match ignores
    // case, so "Another User" also gives the translated text for a taken address.
    const message = serverMessage(problem) ?? translate('errors.unexpected');
    const isTaken = /another user/i.test(message);
    showSnackbar(isTaken ? translate('screen.register.legal_person_validation.email_unique') : message, 'danger');
  };

  const [onSave, isSaving] = useSingleRun(() => save().catch(tell));

  return {
    ...status,
    isSaving,
    onFormStatusChange,
    onSubmit: (submit: SubmitConsumerForm) => void (submitForm.current = submit),
    onSave,
  };
}
