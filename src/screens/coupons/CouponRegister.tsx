/*
 * Takes a coupon code, sends it and shows how that went, one state at a time. `CouponRegister`
 * owns the form, the mutation and the state, while `CodeForm` only draws the input. A submit moves
 * to `Validating`; the mutation's callbacks then choose `Success`, `Fail` or a return to `Idle`,
 * and the code survives unless the shopper asks to enter another.
 */
import { yupResolver } from '@hookform/resolvers/yup';
import { useState } from 'react';
import { useForm, useFormState, type UseFormReturn } from 'react-hook-form';
import { object, string } from 'yup';
import { EEventName } from '@/analytics/events';
import { useMixPanel } from '@/analytics/useMixPanel';
import { useAddBenefitToWalletMutation } from '@/api';
import { outcomeOf } from '@/client/operations';
import { Button } from '@/components/Button/Button';
import { Input } from '@/components/Input/Input';
import { useModalHeader } from '@/components/ModalScreen/useModalHeader';
import { useNavigator } from '@/hooks/useNavigator';
import { useSingleRun } from '@/hooks/useSingleRun';
import { useSnackBar } from '@/hooks/useSnackBar';
import { iconPictures } from '@/resources/images/iconPictures';
import { translate } from '@/translations';
import { Notice } from './Notice';

/**
 * `Idle` leads to `Validating`, and from there to any of the other three. `Fail` returns to `Idle`
 * through `enterAnother`, while `Success` is left only by leaving the screen.
 */
type ERegisterState = 'Idle' | 'Validating' | 'Success' | 'Fail';

/**
 * Trims before it checks, so "   " counts as missing. The resolver hands on the trimmed value: "
 * abc " is sent as "abc".
 */
const couponSchema = object({
  code: string().trim().required(translate('screen.cart.validation.coupon_required')),
}).required();

const couponIcon = { source: iconPictures.coupon, color: 'client.secondary.backgroundColor' } as const;

/** Adds a coupon to the wallet by its code. */
export function CouponRegister() {
  useModalHeader();
  const { back, replace } = useNavigator();
  const { sendEventToMixPanel } = useMixPanel();
  const { showUnexpectedError } = useSnackBar();
  const [state, setState] = useState<ERegisterState>('Idle');
  // Kept here, because `CodeForm` unmounts in the other states.
  const form = useForm({ mode: 'all', defaultValues: { code: '' }, resolver: yupResolver(couponSchema) });
  // Called for a success and for a refusal, so the event counts attempts that got an answer. A
  // lost request isn't counted, as its result is unknown.
  const trackAttempt = () => sendEventToMixPanel({ eventName: EEventName.ADD_COUPON_TO_WALLET });
  const [addBenefit, { data }] = useAddBenefitToWalletMutation({
    onCompleted() {
      trackAttempt();
      setState('Success');
    },
    onError(error) {
      // Three cases: a refusal is tracked and shown as `Fail`, a lost request goes back to the
      // input with an error message, and anything else is shown as `Fail` without being tracked.
      const outcome = outcomeOf(error);
      if (outcome === 'refused') trackAttempt();
      if (outcome !== 'lost') return setState('Fail');
      // Keeps the code: the next press first finds out what became of the lost request.
      setState('Idle');
      showUnexpectedError(error);
    },
  });

  // Runs only if the code passes the schema. The form's values have the shape of the mutation's
  // variables, `{ code }`, and are passed on as they are.
  const onSubmit = form.handleSubmit(async (variables) => {
    setState('Validating');
    // The callbacks above deal with data and with errors. A result with neither would otherwise
    // leave the screen in `Validating`, which has no button to get out of it.
    const result = await addBenefit({ variables });
    // An empty result means that the session has ended.
    if (!result.data && !result.error) setState('Idle');
  });

  // Unlike the return to `Idle` after a lost request, this empties the input, because the code in
  // it was turned down.
  const enterAnother = () => {
    form.reset();
    setState('Idle');
  };

  switch (state) {
    case 'Idle':
      return <CodeForm form={form} onSubmit={onSubmit} />;
    // Offers nothing to press and has no input, so a second request can't be started while the
    // first one is running.
    case 'Validating':
      return (
        <Notice
          title="screen.coupon_register.validating.title"
          lines={['screen.coupon_register.validating.subtitle']}
        />
      );
    // Opens the details of the coupon just added, whose id comes from the mutation's own result.
    // `replace` puts them in the place of this screen, so going back from there doesn't end at a
    // finished registration.
    case 'Success':
      return (
        <Notice
          icon={couponIcon}
          title="screen.coupon_register.success.title"
          lead="screen.coupon_register.success.subtitle_1"
          lines={['screen.coupon_register.success.subtitle_2']}
        >
          <Button
            variant="cancel"
            onPress={() => replace('coupon_details', { id: data?.addBenefitToWallet?.benefitId ?? '' })}
          >
            screen.coupon_register.success.button_conditions
          </Button>
          <Button variant="default" textDecoration="underline" onPress={back}>
            screen.coupon_register.success.button_wallet
          </Button>
        </Notice>
      );
    // Reached for any error that isn't a lost request. The shopper can try a different code or go
    // back.
    case 'Fail':
      return (
        <Notice
          icon={{ source: iconPictures.coupon_broken, color: 'danger.color' }}
          title="screen.coupon_register.fail.title"
          lines={['screen.coupon_register.fail.subtitle']}
        >
          <Button variant="cancel" onPress={enterAnother}>
            screen.coupon_register.fail.button_new_coupon
          </Button>
          <Button variant="default" textDecoration="underline" onPress={back}>
            screen.coupon_register.fail.button_wallet
          </Button>
        </Notice>
      );
  }
}

/**
 * A component of its own, so that `useFormState` redraws only this part when the validity changes,
 * and not the whole of `CouponRegister`.
 */
function CodeForm({
  form: { control },
  onSubmit,
}: {
  form: UseFormReturn<{ code: string }>;
  onSubmit: () => Promise<void>;
}) {
  const { isValid } = useFormState({ control });
  // The button and the keyboard's send key share this one wrapped function. Given `onSubmit`
  // directly, each could start its own run.
  const [submit] = useSingleRun(onSubmit);

  // `isValid` disables the button but not the send key. An empty code sent from the keyboard is
  // stopped by the validation in `handleSubmit` instead, and no request goes out.
  return (
    <Notice
      icon={couponIcon}
      title="screen.coupon_register.idle.title"
      lines={['screen.coupon_register.idle.subtitle']}
      field={
        <Input
          name="code"
          control={control}
          accessibilityLabel={translate('screen.coupon_register.idle.title')}
          placeholder={translate('screen.coupon_register.idle.placeholder')}
          autoCapitalize="characters"
          autoCorrect={false}
          returnKeyType="send"
          onSubmitEditing={submit}
          ContainerProps={{ width: '100%', mt: 't3' }}
        />
      }
    >
      <Button disabled={!isValid} onPress={submit}>
        screen.coupon_register.idle.button
      </Button>
    </Notice>
  );
}
