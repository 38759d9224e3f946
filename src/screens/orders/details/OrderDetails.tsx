/*
 * Puts together the details screen of one order. The outer component checks the session and wraps
 * the screen in its provider; the inner one reads the shared state and chooses between content,
 * retry and not found. Sections take the order from the context themselves, while the reorder and
 * cancel buttons only open the confirmation sheet with the matching model.
 */
import { useState } from 'react';
import { Button } from '@/components/Button/Button';
import { ItemsList } from '@/components/cart/ItemsList/ItemsList';
import { NotLoggedIn } from '@/components/consumer/NotLoggedIn/NotLoggedIn';
import { Container } from '@/components/Container/Container';
import { Intersect } from '@/components/Screen/Intersect';
import { Screen } from '@/components/Screen/Screen';
import { TryAgain } from '@/components/TryAgain/TryAgain';
import { useNavigator } from '@/hooks/useNavigator';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { readingColumn } from '@/theme';
import { OrderNotFound } from '../OrderNotFound';
import { productsSubtotal } from './amounts';
import { CouponSheet, ShippingSheet } from './amountSheets';
import { Header } from './Header';
import { AlternativeLabel, CanceledCard } from './notices';
import { ESheetModel, useOrderDetails } from './OrderDetailsContext';
import { OrderDetailsProvider } from './OrderDetailsProvider';
import { OrderReview } from './OrderReview';
import { OrderTotalizer } from './OrderTotalizer';
import { PaymentInfo } from './PaymentInfo';
import { BAR_HEIGHT, ReorderBar } from './ReorderBar';
import { ReorderConfirmSheet } from './ReorderConfirmSheet';

const content = { flexGrow: 1, padding: 16, ...readingColumn } as const;

export function OrderDetails() {
  // The id is read here as well as in the provider because it serves as the provider's key.
  const { id } = useNavigator<'order_details'>().params;
  // A push message or a pop-up may open this screen after the session has ended.
  if (!useConsumer().isLoggedIn) return <NotLoggedIn type="screen" bgStatusBar="client.primary.backgroundColor" />;
  // The key remounts the provider when the id changes, so open sheets, a typed reason and other
  // state of one order never carry over to the next.
  return (
    <OrderDetailsProvider key={id}>
      <OrderDetailsScreen />
    </OrderDetailsProvider>
  );
}

function OrderDetailsScreen() {
  // An order in the cache keeps the content on screen even if its refresh fails; retry appears
  // only with no order at all, a failure and something to refetch. What remains is shown as not
  // found.
  const { orderDetails: order, isLoading, hasFailed, onRefreshScreen, handleOpenSheet } = useOrderDetails();
  // Set by the marker placed after the item list. Once that is in view, the list's own reorder
  // button is near, and the floating bar can go.
  const [areItemsSeen, setAreItemsSeen] = useState(false);
  // Shared by the floating bar and the button in the list, so both ask for confirmation first.
  const confirmReorder = () => handleOpenSheet(ESheetModel.rebuyOrder);
  // Stays 0 until an order is there. A subtotal of 0 also keeps the reorder bar visible whatever
  // has been scrolled into view, and adds a spacer of the bar's height at the end.
  const subTotal = order ? productsSubtotal(order) : 0;

  return (
    <Screen
      backgroundColor="backgroundDefault"
      bgStatusBar="client.primary.backgroundColor"
      refreshControlEnable={onRefreshScreen !== undefined}
      onRefreshScrollView={onRefreshScreen}
      ScrollViewProps={{ contentContainerStyle: content }}
      Footer={
        <>
          {order && !isLoading && <ReorderBar isShown={!areItemsSeen || !subTotal} onPress={confirmReorder} />}
          <CouponSheet />
          <ShippingSheet />
          <ReorderConfirmSheet />
        </>
      }
    >
      {order || isLoading ? (
        <>
          <Header />
          <CanceledCard />
          <AlternativeLabel />
          <OrderReview />
          <PaymentInfo pendingPayment />
          <OrderTotalizer />
          <ItemsList itemsList={order?.orderItems ?? []} itemsLimit={5} isLoading={isLoading} subTotal={subTotal}>
            <Button mt="t4" testID="rebuy_buton" onPress={confirmReorder}>
              screen.order_history.reorder.rebuy_products
            </Button>
            {order?.orderCancelable && (
              <Button
                mt="t2"
                bgColor="danger.color"
                color="white"
                testID="cancel_order_button"
                onPress={() => handleOpenSheet(ESheetModel.cancelOrder)}
              >
                screen.order_history.reorder.cancel_order
              </Button>
            )}
          </ItemsList>
          {/* Browsers only report a new size, not a new position, so this mounts once everything above has loaded. */}
          {!isLoading && <Intersect onIntersect={setAreItemsSeen} />}
          <PaymentInfo pendingPayment={false} />
          {/* Without a subtotal the reorder bar stays, and would cover the end of the screen. */}
          {!subTotal && <Container height={BAR_HEIGHT} />}
        </>
      ) : hasFailed && onRefreshScreen ? (
        <TryAgain onPress={onRefreshScreen} />
      ) : (
        <OrderNotFound />
      )}
    </Screen>
  );
}
