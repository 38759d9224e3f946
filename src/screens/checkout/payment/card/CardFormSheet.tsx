/*
 * Collects a new credit or debit card and has it checked. `submit` applies the schema first;
 * `validate` then converts the values to the API's card, sends it to the back end and hands it to
 * `onConfirm` with its installments, after which the parent saves the payment method. The form
 * starts from the card records, if they hold a card. Closing the sheet wipes the security code and
 * also makes a response that is still on its way count for nothing.
 */
import { yupResolver } from '@hookform/resolvers/yup';
import { useEffect, useRef, useState } from 'react';
import { useForm, useWatch, type Control } from 'react-hook-form';
import { useValidateCardMutation } from '@/api';
import { BottomSheet } from '@/components/BottomSheet/BottomSheet';
import { Button } from '@/components/Button/Button';
import { Checkbox } from '@/components/Checkbox/Checkbox';
import { Container } from '@/components/Container/Container';
import { Input } from '@/components/Input/Input';
import { Separator } from '@/components/Separator/Separator';
import { Text } from '@/components/Text/Text';
import { useOnSessionEnd } from '@/hooks/useOnSessionEnd';
import { useSingleRun } from '@/hooks/useSingleRun';
import { useSnackBar } from '@/hooks/useSnackBar';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { translate } from '@/translations';
import { readCardRecords, type CardRecords } from '../../cardRecords';
import { BrandPicture } from './BrandPicture';
import { cardOf, cardSchema, installmentsOf, valuesOf, type CardValues } from './cardRules';
import { Picker, SecurityCodeInput } from './fields';

interface CardFormSheetProps {
  open: boolean;
  /**
   * Decides the title and whether installments can be chosen; a debit card is paid in one.
   */
  type: 'credit_card' | 'debit_card';
  /** The highest number of installments that the method offers. */
  installments?: number | null;
  /**
   * Shows the checkbox for saving the card. If it isn't true, the card is sent with `saveCard`
   * false.
   */
  saveCardEnabled?: boolean | null;
  onClose: () => void;
  /** Called once the back end has accepted the card. Closing the sheet is up to the parent. */
  onConfirm: (records: CardRecords) => void;
  /** The parent is saving the payment method. */
  saving: boolean;
}

/**
 * Uses one translated text as both test id and accessibility label, so the test ids change with
 * the language.
 */
function labelProps(
  key: `${'card_number' | 'name' | 'expiration_date' | 'card_cvv' | 'cpf' | 'birthday'}_input` | 'submit_button',
) {
  const name = translate(`accessibility.component.card_form_sheet.${key}`);
  return { testID: name, accessibilityLabel: name };
}

/** The form for a new card. While the payment step is open it keeps what was typed, except for the security code. */
export function CardFormSheet({
  open,
  type,
  installments,
  saveCardEnabled,
  onClose,
  onConfirm,
  saving,
}: CardFormSheetProps) {
  const { favoriteStore } = useConsumer();
  const { showFailure } = useSnackBar();
  // The empty handler keeps a failed call from throwing. The error is read from the result
  // instead, so that it can be left unshown once the sheet has closed.
  const [validateCard] = useValidateCardMutation({ onError: () => {} });
  // Read for the first render only, so records written later don't replace what is in the form.
  const [typedBefore] = useState(() => readCardRecords().cardResponse);
  const { control, handleSubmit, setFocus, reset, resetField } = useForm({
    defaultValues: valuesOf(typedBefore?.card, typedBefore?.installments),
    mode: 'all',
    resolver: yupResolver(cardSchema),
  });
  // Passing blank values also replaces the form's defaults, so the card it started with doesn't
  // return with a later reset.
  useOnSessionEnd(() => reset(valuesOf()));
  // Identifies the current opening: a new symbol each time, undefined while closed. A boolean
  // couldn't tell a sheet that was closed and opened again from the one in which the card was
  // submitted.
  const opening = useRef<symbol>(undefined);
  // The cleanup runs when `open` turns false and on unmounting, so the security code doesn't
  // outlast the opening in which it was typed.
  useEffect(() => {
    if (!open) return;
    opening.current = Symbol();
    return () => {
      opening.current = undefined;
      resetField('cvv');
    };
  }, [open, resetField]);
  const isCredit = type === 'credit_card';

  const [validate, isValidating] = useSingleRun(async (values: CardValues) => {
    const card = cardOf(values);
    // Both conditions are needed: the form outlives a change of method, so a tick can remain from
    // a method that offered saving.
    const saveCard = Boolean(saveCardEnabled) && values.saveCard;
    const storeId = favoriteStore?.ecommerceId ?? '';
    // Has to be read before the request, as the ref may have changed by the time the response
    // arrives.
    const openingAtSubmit = opening.current;
    const { data, error } = await validateCard({ variables: { storeId, saveCard, card } });
    // The shopper has closed the sheet, and may have chosen another payment method.
    if (opening.current !== openingAtSubmit) return;
    if (error) showFailure(error);
    if (!data) return;
    // The choice to save a card is for this card only.
    resetField('saveCard');
    // For a debit card the number is fixed at 1, since the form may still hold a choice made for a
    // credit card.
    onConfirm({ cardResponse: { card, installments: isCredit ? installmentsOf(values.installments) : 1 } });
  });
  // `handleSubmit` returns a handler, which is called right away. `validate` therefore runs only
  // with values that passed the schema.
  const submit = () => void handleSubmit((values) => validate(values))();

  const numeric = { control, bottomSheet: true, keyboardType: 'number-pad' } as const;
  // Links the keyboard's next key to a field. The chain runs from number to name, expiry date,
  // security code, CPF and birthday, where the key submits the form.
  const focusNext = (next: keyof CardValues) =>
    ({ returnKeyType: 'next', onSubmitEditing: () => setFocus(next) }) as const;

  return (
    <BottomSheet
      scrollable
      open={open}
      onClose={onClose}
      snapPoints={['100%']}
      title={`screen.checkout.payment_method.${isCredit ? 'selected_credit_title' : 'selected_debit_title'}`}
    >
      <Input
        {...numeric}
        {...focusNext('name')}
        {...labelProps('card_number_input')}
        name="card_number"
        label="screen.checkout.payment_method.credit_form.card_number"
        mask="CREDIT_CARD"
        maxLength={19}
        autoComplete="cc-number"
        SuffixComponent={() => <TypedBrand control={control} />}
      />
      <Input
        {...focusNext('expiration_date')}
        {...labelProps('name_input')}
        bottomSheet
        control={control}
        name="name"
        label="screen.checkout.payment_method.credit_form.name"
        autoCapitalize="characters"
        autoComplete="cc-name"
        autoCorrect={false}
        removeAccents
      />
      <Container flexDirection="row" gap="t3">
        <Input
          {...numeric}
          {...focusNext('cvv')}
          {...labelProps('expiration_date_input')}
          name="expiration_date"
          label="screen.checkout.payment_method.credit_form.expiration_date"
          mask="EXPIRATION_DATE"
          autoComplete="cc-exp"
          ContainerProps={{ flexGrow: 1, flexBasis: 104, minWidth: 0 }}
        />
        <SecurityCodeInput
          {...focusNext('cpf')}
          {...labelProps('card_cvv_input')}
          control={control}
          name="cvv"
          ContainerProps={{ flexGrow: 1, flexShrink: 1, flexBasis: 164 }}
        />
      </Container>
      {isCredit && <Picker control={control} name="installments" max={installments} />}
      {saveCardEnabled && (
        <Checkbox
          control={control}
          name="saveCard"
          label="screen.checkout.payment_method.credit_form.save_card"
          ContainerProps={{ mb: 't3' }}
        />
      )}
      <Separator />
      <Text role="heading" fontSize="lg" fontWeight="600" my="t4">
        screen.checkout.payment_method.owner_title
      </Text>
      <Input
        {...numeric}
        {...focusNext('birthday')}
        {...labelProps('cpf_input')}
        name="cpf"
        label="screen.checkout.payment_method.credit_form.cpf"
        mask="CPF"
      />
      <Input
        {...numeric}
        {...labelProps('birthday_input')}
        name="birthday"
        label="screen.checkout.payment_method.credit_form.birthday"
        mask="DATE"
        onSubmitEditing={submit}
      />
      <Button {...labelProps('submit_button')} mb="t12" loading={isValidating || saving} onPress={submit}>
        screen.checkout.payment_method.advance_button
      </Button>
    </BottomSheet>
  );
}

/**
 * Watches the number in a component of its own, so that a typed digit updates the picture without
 * rendering the whole form again.
 */
const TypedBrand = ({ control }: { control: Control<CardValues> }) => (
  <BrandPicture number={useWatch({ control, name: 'card_number' })} />
);
