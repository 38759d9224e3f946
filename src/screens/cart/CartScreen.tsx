import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { Button } from '@/components/Button/Button';
import { Card } from '@/components/Card/Card';
import { ContinueBar } from '@/components/cart/ContinueBar/ContinueBar';
import { EScreens } from '@/components/cart/EScreens';
import { Container } from '@/components/Container/Container';
import { List } from '@/components/List/List';
import { NegativeScreen } from '@/components/NegativeScreen/NegativeScreen';
import { useOpenEdges } from '@/components/SafeAreaView/useOpenEdges';
import { Screen } from '@/components/Screen/Screen';
import { ShimmerList } from '@/components/ShimmerList/ShimmerList';
import { FlowObservations } from '@/components/stores/FlowObservations/FlowObservations';
import { TryAgain } from '@/components/TryAgain/TryAgain';
import { useNavigator } from '@/hooks/useNavigator';
import { useRedirectToLogin } from '@/hooks/useRedirectToLogin';
import { useCart, type CartItem as Line } from '@/state/cart/CartContext';
import { heldLines } from '@/state/cart/lines';
import { CartScreenProvider } from './CartScreenProvider';
import { CartTotalizer } from './CartTotalizer';
import { Coupon } from './coupon/Coupon';
import { DeliveryTypeSelector } from './delivery/DeliveryTypeSelector';
import { FreeShippingMissingValue } from './delivery/FreeShippingMissingValue';
import { HeaderRight } from './HeaderRight';
import { CartItem } from './lines/CartItem';
import { LineSheetsProvider } from './lines/LineSheetsProvider';
import { useWayDown } from './useWayDown';

export const Cart = () => (
  <CartScreenProvider>
    <LineSheetsProvider>
      <CartScreen />
    </LineSheetsProvider>
  </CartScreenProvider>
);

// A new line's id changes with the server's answer; its product's doesn't.
const keyOf = ({ product }: Line) => product.id;

function CartScreen() {
  useRedirectToLogin();
  const navigation = useNavigation();
  useLayoutEffect(() => navigation.setOptions({ headerRight: () => <HeaderRight /> }), [navigation]);

  const { cartData, cartError, isCartLoading, refetchCart } = useCart();
  const { listProps, isFarFromEnd, goToEnd } = useWayDown();
  const lines = heldLines(cartData);
  const count = lines.length;
  const hasFailed = !cartData && Boolean(cartError) && !isCartLoading;

  return (
    <Screen
      noScroll
      noScrollContentPadding="t0"
      wrapSafeArea={false}
      bgStatusBar="client.primary.backgroundColor"
      backgroundColor="backgroundDefault"
      Footer={<ContinueBar show={isFarFromEnd} total={cartData?.subTotal} onPress={goToEnd} />}
    >
      <List
        {...listProps}
        p="t4"
        items={lines}
        keyExtractor={keyOf}
        initialNumToRender={3}
        renderItem={(item, index) => (
          <CartItem item={item} isFirstItem={index === 0} isLastItem={index === count - 1} />
        )}
        loading={!cartData && !hasFailed}
        placeholder={
          <Card p="t4">
            <ShimmerList itemCount={5} />
          </Card>
        }
        failure={hasFailed ? <TryAgain onPress={refetchCart} /> : undefined}
        empty={<EmptyList />}
        header={cartData && <AboveLines />}
        footer={cartData && <BelowLines />}
      />
    </Screen>
  );
}

const AboveLines = () => (
  <Container gap="t4" mb="t4">
    <FlowObservations screenObservation={EScreens.CART} defaultObservation="screen.cart.footer_note" />
    <DeliveryTypeSelector />
  </Container>
);

const BelowLines = () => (
  <Container mt="t4" pb={useOpenEdges().bottom}>
    <Container gap="t4">
      <CartActions />
      <FreeShippingMissingValue />
      <Coupon />
    </Container>
    <CartTotalizer />
  </Container>
);

function CartActions() {
  const { navigateHome } = useNavigator();
  if (!useCart().cartData?.cartItems?.length) return null;
  return (
    <Card p="t3">
      <Button size="sm" variant="cancel" bgColor="gray.100" color="info.color" onPress={navigateHome}>
        screen.cart.cart_actions.add_more_products
      </Button>
    </Card>
  );
}

function EmptyList() {
  const { navigateHome } = useNavigator();
  return (
    <NegativeScreen
      bg="transparent"
      py="t6"
      iconProps={{ icon: 'cart-shopping', size: '5xl' }}
      title="screen.cart.empty_list.title"
      subtitle="screen.cart.empty_list.subtitle"
      afterComponent={
        <Button variant="default" textDecoration="underline" testID="negativeScreenButton" onPress={navigateHome}>
          screen.cart.empty_list.button
        </Button>
      }
    />
  );
}
