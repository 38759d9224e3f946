/*
 * Lets the shopper enter, replace or remove the cart's coupon. The keyboard's done key and the
 * button both call apply, which validates the code, sends it through onCartCouponChanged and
 * closes the sheet on success. Removing calls the same function without a code and leaves the
 * sheet open. Failures of either kind appear as an error on the field.
 */
import { yupResolver } from '@hookform/resolvers/yup';
import { useEffect, useRef } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { object, string } from 'yup';
import { failureText, outcomeOf, serverMessage } from '@/client/errors';
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { BottomSheetNew } from '@/components/BottomSheetNew/BottomSheetNew';
import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { Input, type InputHandle } from '@/components/Input/Input';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { useSingleRun } from '@/hooks/useSingleRun';
import { Ticket } from '@/resources/images/drawings/Ticket';
import { useCart } from '@/state/cart/CartContext';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { translate } from '@/translations';

/**
 * Trimming comes before the required check, so "  " is rejected and " ABC " is submitted as "ABC".
 */
const couponSchema = object({ coupon: string().trim().required(translate('screen.cart.validation.coupon_required')) });

export function CouponSheet({ isOpen, onClose }: { isOpen: boolean; onClose: () => void }) {
  const { cartData, onCartCouponChanged } = useCart();
  const { favoriteStore } = useConsumer();
  const field = useRef<InputHandle>(null);
  // One runner serves both applying and removing, so they share isBusy and the button also spins
  // during a removal.
  const [run, isBusy] = useSingleRun((change: () => Promise<void>) => change());
  const { control, reset, setError, clearErrors, handleSubmit } = useForm({
    defaultValues: { coupon: '' },
    mode: 'all',
    resolver: yupResolver(couponSchema),
  });
  // This is the untrimmed text: "  " enables the button, and the schema then rejects it on submit.
  const typedCode = useWatch({ control, name: 'coupon' });
  // The sheet can stay mounted between openings, so the typed code and its error are cleared
  // whenever isOpen changes.
  useEffect(() => reset(), [isOpen, reset]);

  // For a 'lost' outcome the text comes from failureText, because calling the coupon invalid would
  // claim an answer that isn't known. Otherwise the server's own message wins, and without one the
  // text says that the coupon is invalid, with the store's name.
  const showApplyError = (error: Error) => {
    const invalid = translate('screen.cart.invalid_coupon', { store: favoriteStore?.name ?? '' });
    const isLost = outcomeOf(error) === 'lost';
    setError('coupon', { message: isLost ? failureText(error) : (serverMessage(error) ?? invalid) });
  };
  // The sheet closes on success alone; after a failure it stays open with the typed code and the
  // error.
  const apply = handleSubmit(({ coupon }) => run(() => onCartCouponChanged(coupon).then(onClose, showApplyError)));
  // As the sheet stays open, success also has to clear an error left by an earlier attempt.
  const remove = () =>
    onCartCouponChanged().then(
      () => clearErrors(),
      (error) => setError('coupon', { message: failureText(error) }),
    );

  return (
    <BottomSheetNew open={isOpen} onClose={onClose} title="screen.cart.insert_coupon" autoFocusInputRef={field}>
      {cartData?.coupon ? <AppliedCoupon code={cartData.coupon} onRemove={() => run(remove)} /> : null}
      <Input
        ref={field}
        bottomSheet
        name="coupon"
        control={control}
        testID="couponInput"
        accessibilityLabel={translate('screen.cart.coupon')}
        placeholder={translate('screen.cart.coupon_placeholder')}
        autoCapitalize="characters"
        autoCorrect={false}
        returnKeyType="done"
        submitBehavior="submit"
        blurOnSubmit={false}
        onSubmitEditing={() => void apply()}
      />
      <Button testID="insert_coupon" disabled={!typedCode} loading={isBusy} onPress={() => void apply()}>
        {cartData?.coupon ? 'screen.cart.coupon_change' : 'screen.cart.coupon_confirm'}
      </Button>
    </BottomSheetNew>
  );
}

/**
 * Keeps no state: removal goes through the parent's runner, and this block goes away once the cart
 * has no coupon.
 */
const AppliedCoupon = ({ code, onRemove }: { code: string; onRemove: () => void }) => (
  <Container gap="t2" mb="t4">
    <Text>screen.cart.inserted_coupon</Text>
    <Container flexDirection="row" alignItems="center" gap="t3" pl="t3" border="1px solid gray.400" borderRadius={8}>
      <Ticket width={28} height={28} />
      <Text raw flex={1} fontWeight="700">
        {code}
      </Text>
      <Touchable
        accessibilityLabel={translate('component.button.remove')}
        alignItems="center"
        px="t4"
        py="t2"
        borderLeftWidth={1}
        borderColor="gray.300"
        onPress={onRemove}
      >
        <AwesomeIcon icon="trash-can" size="md" />
        <Text fontSize="xs">component.button.remove</Text>
      </Touchable>
    </Container>
  </Container>
);
