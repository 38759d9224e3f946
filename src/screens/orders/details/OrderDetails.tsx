import { useState } from 'react';
import { useOrderDetailsQuery } from '@/api';
import { useGoBack } from '@/components/BackButton/useGoBack';
import { Button } from '@/components/Button/Button';
import { ItemsList } from '@/components/cart/ItemsList/ItemsList';
import { Intersect } from '@/components/Screen/Intersect';
import { Screen } from '@/components/Screen/Screen';
import { TryAgain } from '@/components/TryAgain/TryAgain';
import { useNavigator } from '@/hooks/useNavigator';
import { OrderNotFound } from '../OrderNotFound';
import { productsSubtotal } from './amounts';
import { CancelSheet } from './CancelSheet';
import { CouponSheet, ShippingSheet } from './explanations';
import { Header, ShimmerHeader } from './Header';
import { AlternativeLabel, CanceledCard } from './notices';
import { OrderReview } from './OrderReview';
import { OrderTotalizer } from './OrderTotalizer';
import { PaymentInfo, ShimmerPaymentInfo } from './PaymentInfo';
import { ReorderBar } from './ReorderBar';
import { ReorderSheet } from './ReorderSheet';

const content = { flexGrow: 1, padding: 16, width: '100%', maxWidth: 672, alignSelf: 'center' } as const;

export function OrderDetails() {
  const { id = '', next } = useNavigator<'order_details'>().params;
  return <Details key={id} id={id} leadsHome={Boolean(next)} />;
}

function Details({ id, leadsHome }: { id: string; leadsHome: boolean }) {
  const { navigate, back } = useNavigator();
  const { data, loading, error, refetch } = useOrderDetailsQuery({
    variables: { orderId: id },
    skip: !id,
    fetchPolicy: 'cache-and-network',
    nextFetchPolicy: 'cache-first',
  });
  const order = data?.order;
  const [sheet, setSheet] = useState<'coupon' | 'shipping' | 'reorder' | 'cancel'>();
  const [areItemsSeen, setAreItemsSeen] = useState(false);
  const closeSheet = () => setSheet(undefined);
  const askToReorder = () => setSheet('reorder');

  useGoBack(() => {
    if (sheet === 'coupon' || sheet === 'shipping') closeSheet();
    else if (leadsHome) navigate('tab_menu', { screen: 'tab_home' });
    else back();
  });

  /** The money and status of a cached copy may be old: those blocks wait for the server. */
  const fresh = loading ? undefined : order;
  const subTotal = order ? productsSubtotal(order) : 0;
  return (
    <Screen
      backgroundColor="backgroundDefault"
      bgStatusBar="client.primary.backgroundColor"
      refreshControlEnable={id !== ''}
      onRefreshScrollView={() => void refetch()}
      ScrollViewProps={{ contentContainerStyle: content }}
      Footer={
        order && (
          <>
            {fresh && <ReorderBar isShown={!areItemsSeen || !subTotal} onPress={askToReorder} />}
            <CouponSheet order={order} open={sheet === 'coupon'} onClose={closeSheet} />
            <ShippingSheet order={order} open={sheet === 'shipping'} onClose={closeSheet} />
            <ReorderSheet orderId={id} open={sheet === 'reorder'} onClose={closeSheet} />
            <CancelSheet orderId={id} open={sheet === 'cancel'} onClose={closeSheet} />
          </>
        )
      }
    >
      {!order && !loading ? (
        error ? (
          <TryAgain onPress={refetch} />
        ) : (
          <OrderNotFound />
        )
      ) : (
        <>
          {fresh ? <Header order={fresh} /> : <ShimmerHeader />}
          {order && <CanceledCard order={order} />}
          {order && <AlternativeLabel order={order} />}
          {order && <OrderReview order={order} />}
          {fresh ? fresh.pendingPayment && <PaymentInfo order={fresh} /> : <ShimmerPaymentInfo />}
          <OrderTotalizer order={fresh} onExplain={setSheet} />
          <ItemsList itemsList={fresh?.orderItems ?? []} itemsLimit={5} isLoading={loading} subTotal={subTotal}>
            <Button mt="t4" testID="rebuy_buton" onPress={askToReorder}>
              screen.order_history.reorder.rebuy_products
            </Button>
            {order?.orderCancelable && (
              <Button
                mt="t2"
                bgColor="danger.color"
                color="white"
                testID="cancel_order_button"
                onPress={() => setSheet('cancel')}
              >
                screen.order_history.reorder.cancel_order
              </Button>
            )}
          </ItemsList>
          {/* Browsers tell of a new size but not of a new place: so the marker is new when what's above it has come. */}
          {fresh && <Intersect onIntersect={setAreItemsSeen} />}
          {fresh ? !fresh.pendingPayment && <PaymentInfo order={fresh} /> : <ShimmerPaymentInfo />}
        </>
      )}
    </Screen>
  );
}
