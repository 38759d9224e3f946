/*
 * Shows the cart a last time before the order is placed. CartSummaryProvider holds the state that
 * the screen, its cards and its sheets share. A card calls openSheet with a name, Sheets compares
 * that name with each sheet's own, so one is open at a time, and what the sheet saves goes back to
 * the provider for the cards to show. The button in the totalizer calls onConfirmOrder.
 */
import { AddressBottomSheet } from '@/components/addresses/AddressBottomSheet/AddressBottomSheet';
import { ItemsList } from '@/components/cart/ItemsList/ItemsList';
import { RemarkSheet } from '@/components/cart/RemarkSheet/RemarkSheet';
import { Container } from '@/components/Container/Container';
import { TryAgain } from '@/components/TryAgain/TryAgain';
import { useCart } from '@/state/cart/CartContext';
import { lineUnitPrice, nonEmptyLines } from '@/state/cart/lines';
import { translate } from '@/translations';
import { CheckoutScreen, StepTitle } from '../CheckoutScreen';
import { CheckoutTotalizer } from '../totals/CheckoutTotalizer';
import { CreditCardPaymentInfo, InfoUserDelivery, InvoiceData, RemarkCard } from './cards';
import { CartSummaryProvider, useCartSummary } from './CartSummaryProvider';
import { DocumentSheet } from './DocumentSheet';

/**
 * The provider has to be a separate parent, because CartSummaryScreen itself already reads the
 * provider's context.
 */
export const CartSummary = () => (
  <CartSummaryProvider>
    <CartSummaryScreen />
  </CartSummaryProvider>
);

function CartSummaryScreen() {
  const { cart, onConfirmOrder, isConfirmingOrder, isOrdered, isLocked } = useCartSummary();
  const { hasCartFailed, refetchCart } = useCart();
  // A failure takes over the screen only if there's no cart to show. With neither a cart nor a
  // failure, the layout below appears with a loading list and a disabled button.
  if (!cart && hasCartFailed) {
    return (
      <CheckoutScreen>
        <TryAgain onPress={refetchCart} />
      </CheckoutScreen>
    );
  }
  // The prices include combo discounts, as in the cart.
  const lines = nonEmptyLines(cart).map((line) => ({ ...line, price: lineUnitPrice(line) }));

  // The button stays disabled through isOrdered once the order exists, even after
  // isConfirmingOrder has turned false, so a second press can't start another.
  return (
    <CheckoutScreen Footer={<Sheets />}>
      <Container gap="t4" style={{ pointerEvents: isLocked ? 'none' : 'auto' }}>
        <StepTitle>screen.checkout.summary.subtitle</StepTitle>
        <InvoiceData />
        <ItemsList itemsList={lines} itemsLimit={3} isLoading={!cart} />
        <InfoUserDelivery />
        <RemarkCard />
        <CreditCardPaymentInfo />
      </Container>
      <CheckoutTotalizer
        buttonLabel="screen.checkout.summary.totalizer.next"
        disabled={isOrdered || !cart}
        isLoading={isConfirmingOrder}
        advanceAction={onConfirmOrder}
      />
    </CheckoutScreen>
  );
}

function Sheets() {
  const { sheet, closeSheet, address, onChangeAddress, remark, onSaveRemark, store } = useCartSummary();
  return (
    <>
      {store?.requireAddressOnReceipt && (
        <AddressBottomSheet
          isOpen={sheet === 'address'}
          current={address}
          onClose={closeSheet}
          onChange={onChangeAddress}
        />
      )}
      <DocumentSheet />
      <RemarkSheet
        isOpen={sheet === 'remark'}
        previousRemark={remark}
        placeholder={translate('screen.checkout.summary.remark_placeholder')}
        onClose={closeSheet}
        onSave={onSaveRemark}
      />
    </>
  );
}
