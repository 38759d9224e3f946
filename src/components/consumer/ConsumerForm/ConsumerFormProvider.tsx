import { yupResolver } from '@hookform/resolvers/yup';
import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { useForm, useWatch, type Resolver } from 'react-hook-form';
import type { AnyObjectSchema } from 'yup';
import type { CompositionColor } from '@/api/enums.generated';
import { useAccountCheck } from '@/components/consumer/useAccountCheck';
import { useApp } from '@/state/app/AppContext';
import { isProfileOptional } from '@/state/app/appType';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { isSameText } from '@/utils/isSameText';
import { requiredContext } from '@/utils/requiredContext';
import { clubNaturalValidationSchema, legalValidationSchema, naturalValidationSchema } from './schemas';
import { consumerDefaultValues, documentValues, valuesOf, type ConsumerFormValues, type PersonKind } from './values';

/** Rejects without a reason if the fields show why, and with an error if the e-mail address couldn't be checked. */
export type SubmitConsumerForm = () => Promise<ConsumerFormValues>;

export interface ConsumerFormProps {
  type: PersonKind;
  /** If false, the form is hidden but keeps what was typed. */
  show: boolean;
  showTitle?: boolean;
  /** The tax number. Like `email`, it replaces that of the logged-in shopper. */
  document?: string;
  email?: string;
  emailIsDisabled?: boolean;
  /** Receives the function that validates the form and resolves with its values, again whenever it changes. */
  onSubmit: (submitForm: SubmitConsumerForm) => void;
  onFormStatusChange?: (status: { isDirty: boolean; isValid: boolean }) => void;
  /** Reports whether the values are valid and no check of the e-mail address is pending. */
  onNextButtonChangeEnabled?: (isEnabled: boolean) => void;
  colorScheme?: CompositionColor;
}

function useForms({ type, document, email, emailIsDisabled = false, colorScheme, ...callbacks }: ConsumerFormProps) {
  const { consumerData } = useConsumer();
  const changeRequiredFields = isProfileOptional(useApp().configuration);
  const naturalSchema = changeRequiredFields ? clubNaturalValidationSchema : naturalValidationSchema;
  const schema = (type === 'legal' ? legalValidationSchema : naturalSchema) as unknown as AnyObjectSchema;

  const initialValues: ConsumerFormValues = {
    ...(consumerData ? valuesOf(consumerData) : consumerDefaultValues),
    ...(document ? documentValues(type, document) : {}),
    ...(email ? { email } : {}),
  };
  const [takenEmail, setTakenEmail] = useState<string>();
  const { control, setFocus, getValues, trigger } = useForm({
    mode: 'all',
    defaultValues: initialValues,
    values: initialValues,
    // A record that loads late only fills the fields that the shopper hasn't edited.
    resetOptions: { keepDirtyValues: true, keepErrors: true },
    resolver: yupResolver(schema) as unknown as Resolver<ConsumerFormValues>,
    context: { takenEmail },
  });
  const values = useWatch({ control }) as ConsumerFormValues;

  const isOwnEmail = isSameText(values.email, consumerData?.email);
  const needsCheck = !isOwnEmail && schema.pick(['email']).isValidSync({ email: values.email });
  const { status, isChecking, checkNow } = useAccountCheck(needsCheck ? values.email : undefined, {
    isTyped: !emailIsDisabled,
    onStatus(status) {
      if (status === 'taken' || status === 'blocked') setTakenEmail(values.email);
    },
  });
  // The form validates a field when it's typed in. These two change without typing.
  useEffect(() => {
    if (takenEmail || email) void trigger('email');
  }, [takenEmail, email, trigger]);
  // If the shopper was sent here because the record is incomplete, the fields show at once what's missing.
  useEffect(() => {
    if (consumerData) void trigger();
  }, [consumerData, trigger]);

  const submitForm: SubmitConsumerForm = async () => {
    const submitted = getValues();
    if (!(await trigger(undefined, { shouldFocus: true }))) return Promise.reject();
    const status = isOwnEmail ? 'free' : await checkNow();
    if (status === 'failed') throw new Error('The e-mail address was not checked');
    return status === 'free' ? submitted : Promise.reject();
  };
  useEffect(() => void callbacks.onSubmit(submitForm));

  const isDirty = Object.entries(initialValues).some(
    ([field, value]) => values[field as keyof typeof values] !== value,
  );
  const isValid = schema.isValidSync(values, { context: { takenEmail } });
  // If the check itself failed, the shopper may go on: submitting repeats it.
  const isEnabled = isValid && (emailIsDisabled || isOwnEmail || status === 'free' || status === 'failed');
  const report = useEffectEvent(() => {
    callbacks.onFormStatusChange?.({ isDirty, isValid });
    callbacks.onNextButtonChangeEnabled?.(isEnabled);
  });
  useEffect(() => report(), [isDirty, isValid, isEnabled]);

  return { control, setFocus, colorScheme, emailIsDisabled, changeRequiredFields, isValidatingEmail: isChecking };
}

export const [ConsumerFormContext, useConsumerForm] =
  requiredContext<ReturnType<typeof useForms>>('ConsumerFormProvider');

export function ConsumerFormProvider({ children, ...props }: ConsumerFormProps & { children: ReactNode }) {
  return <ConsumerFormContext value={useForms(props)}>{children}</ConsumerFormContext>;
}
