import { yupResolver } from '@hookform/resolvers/yup';
import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { useForm, useWatch, type Resolver } from 'react-hook-form';
import type { AnyObjectSchema } from 'yup';
import type { CompositionColor } from '@/api/enums.generated';
import { useAccountCheck } from '@/components/consumer/useAccountCheck';
import { useApp } from '@/state/app/AppContext';
import { isProfileOptional } from '@/state/app/appType';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { requiredContext } from '@/utils/requiredContext';
import { clubNaturalValidationSchema, legalValidationSchema, naturalValidationSchema } from './schemas';
import { consumerDefaultValues, documentValues, valuesOf, type ConsumerFormValues, type PersonKind } from './values';

/** Rejects without a reason when the fields show why, and with one when the e-mail address couldn't be checked. */
export type SubmitConsumerForm = () => Promise<ConsumerFormValues>;

export interface ConsumerFormProps {
  type: PersonKind;
  /** Hidden, it keeps what was typed. */
  show: boolean;
  showTitle?: boolean;
  /** In place of those of the shopper who is logged in. */
  document?: string;
  email?: string;
  emailIsDisabled?: boolean;
  /** Hands over the function that gives the values, again whenever there's a newer one. */
  onSubmit: (submitForm: SubmitConsumerForm) => void;
  onFormStatusChange?: (status: { isDirty: boolean; isValid: boolean }) => void;
  /** The values are valid, and the e-mail address waits for no answer. */
  onNextButtonChangeEnabled?: (isEnabled: boolean) => void;
  colorScheme?: CompositionColor;
}

function useForms({ type, document, email, emailIsDisabled = false, colorScheme, ...host }: ConsumerFormProps) {
  const { consumerData } = useConsumer();
  const changeRequiredFields = isProfileOptional(useApp().configuration);
  const naturalSchema = changeRequiredFields ? clubNaturalValidationSchema : naturalValidationSchema;
  const schema = (type === 'legal' ? legalValidationSchema : naturalSchema) as unknown as AnyObjectSchema;

  const loaded: ConsumerFormValues = {
    ...(consumerData ? valuesOf(consumerData) : consumerDefaultValues),
    ...(document ? documentValues(type, document) : {}),
    ...(email ? { email } : {}),
  };
  const [takenEmail, setTakenEmail] = useState<string>();
  const { control, setFocus, getValues, trigger } = useForm({
    mode: 'all',
    defaultValues: loaded,
    values: loaded,
    // A record that comes late fills only what the shopper hasn't touched.
    resetOptions: { keepDirtyValues: true, keepErrors: true },
    resolver: yupResolver(schema) as unknown as Resolver<ConsumerFormValues>,
    context: { takenEmail },
  });
  const values = useWatch({ control }) as ConsumerFormValues;

  const isOwnEmail = values.email.toLowerCase() === consumerData?.email?.toLowerCase();
  const isToCheck = !isOwnEmail && schema.pick(['email']).isValidSync({ email: values.email });
  const { verdict, isChecking, checkNow } = useAccountCheck(isToCheck ? values.email : undefined, {
    isTyped: !emailIsDisabled,
    onVerdict(answer) {
      if (answer === 'taken' || answer === 'blocked') setTakenEmail(values.email);
    },
  });
  // The form checks a field when somebody types in it. These two change without typing.
  useEffect(() => {
    if (takenEmail || email) void trigger('email');
  }, [takenEmail, email, trigger]);
  // A shopper who was sent here because the record lacks something sees at once what that is.
  useEffect(() => {
    if (consumerData) void trigger();
  }, [consumerData, trigger]);

  const submitForm: SubmitConsumerForm = async () => {
    const typed = getValues();
    if (!(await trigger(undefined, { shouldFocus: true }))) return Promise.reject();
    const answer = isOwnEmail ? 'free' : await checkNow();
    if (answer === 'failed') throw new Error('The e-mail address was not checked');
    return answer === 'free' ? typed : Promise.reject();
  };
  useEffect(() => void host.onSubmit(submitForm));

  const isDirty = Object.entries(loaded).some(([field, value]) => values[field as keyof typeof values] !== value);
  const isValid = schema.isValidSync(values, { context: { takenEmail } });
  // If the check itself failed, the shopper may go on: submitting repeats it.
  const isEnabled = isValid && (emailIsDisabled || isOwnEmail || verdict === 'free' || verdict === 'failed');
  const tell = useEffectEvent(() => {
    host.onFormStatusChange?.({ isDirty, isValid });
    host.onNextButtonChangeEnabled?.(isEnabled);
  });
  useEffect(() => tell(), [isDirty, isValid, isEnabled]);

  return { control, setFocus, colorScheme, emailIsDisabled, changeRequiredFields, isValidatingEmail: isChecking };
}

export const [ConsumerFormContext, useConsumerForm] =
  requiredContext<ReturnType<typeof useForms>>('ConsumerFormProvider');

export function ConsumerFormProvider({ children, ...props }: ConsumerFormProps & { children: ReactNode }) {
  return <ConsumerFormContext value={useForms(props)}>{children}</ConsumerFormContext>;
}
