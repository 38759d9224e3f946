/*
 * Shows the cart as one list, with delivery details above the products, coupon and totals below
 * them, and a bar to continue in the footer. Data flows down in narrow pieces: `Lines` reduces the
 * cart to its product IDs, `LineList` turns these into rows, and `Line` looks up its own item. A
 * changed quantity therefore doesn't have to pass through the whole screen. Gaining focus makes
 * sure that the cart is loaded and recent.
 */
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { Button } from '@/components/Button/Button';
import { Card } from '@/components/Card/Card';
import { ContinueBar } from '@/components/cart/ContinueBar/ContinueBar';
import { EScreens } from '@/components/cart/EScreens';
import { Container } from '@/components/Container/Container';
import { List } from '@/components/List/List';
import { NegativeScreen } from '@/components/NegativeScreen/NegativeScreen';
import { useUncoveredInsets } from '@/components/SafeAreaView/useUncoveredInsets';
import { Screen } from '@/components/Screen/Screen';
import { ShimmerList } from '@/components/ShimmerList/ShimmerList';
import { FlowObservations } from '@/components/stores/FlowObservations/FlowObservations';
import { TryAgain } from '@/components/TryAgain/TryAgain';
import { useNavigator } from '@/hooks/useNavigator';
import { useOnFocus } from '@/hooks/useOnFocus';
import { useRedirectToLogin } from '@/hooks/useRedirectToLogin';
import { useCart, useCartActions, useCartLine, useCurrentCart } from '@/state/cart/CartContext';
import { nonEmptyLines } from '@/state/cart/lines';
import { currentCart } from '@/state/cart/openCart';
import { CartScreenProvider } from './CartScreenProvider';
import { CartTotalizer } from './CartTotalizer';
import { Coupon } from './coupon/Coupon';
import { DeliveryTypeSelector } from './delivery/DeliveryTypeSelector';
import { FreeShippingMissingValue } from './delivery/FreeShippingMissingValue';
import { HeaderRight } from './HeaderRight';
import { CartItem } from './lines/CartItem';
import { LineSheetsProvider } from './lines/LineSheetsProvider';
import { useScrollToEnd } from './useScrollToEnd';

/**
 * `CartScreen` is a component of its own so that it renders inside both providers; hooks called
 * here would run outside them.
 */
export const Cart = () => (
  <CartScreenProvider>
    <LineSheetsProvider>
      <CartScreen />
    </LineSheetsProvider>
  </CartScreenProvider>
);

/** Doesn't read the cart itself, so that a tap on a stepper only re-renders that line and the amounts. */
function CartScreen() {
  useRedirectToLogin();
  useOnFocus(() => {
    // The cart may not have been fetched yet, or that may have failed after a change.
    void currentCart()?.ensureLoaded();
    // Comes after `ensureLoaded`, which covers a cart that isn't there at all; this one is about a
    // cart that is there but old. Without a current cart, both calls are skipped.
    currentCart()?.refreshIfOld();
  });
  const navigation = useNavigation();
  // A layout effect sets the button before the screen is painted, so the header doesn't first
  // appear without it.
  useLayoutEffect(() => navigation.setOptions({ headerRight: () => <HeaderRight /> }), [navigation]);
  const { listProps, isFarFromEnd, goToEnd } = useScrollToEnd();

  return (
    <Screen
      noScroll
      noScrollContentPadding="t0"
      wrapSafeArea={false}
      bgStatusBar="client.primary.backgroundColor"
      backgroundColor="backgroundDefault"
      Footer={<CartFooter show={isFarFromEnd} onPress={goToEnd} />}
    >
      <Lines listProps={listProps} />
    </Screen>
  );
}

/**
 * Reads the cart here, so that a new subtotal re-renders this bar and not `CartScreen`. The total
 * is undefined until there is a cart.
 */
const CartFooter = (props: { show: boolean; onPress: () => void }) => (
  <ContinueBar {...props} total={useCart().cartData?.subTotal} />
);

type LinesProps = Pick<ReturnType<typeof useScrollToEnd>, 'listProps'>;

function Lines({ listProps }: LinesProps) {
  const { cartData } = useCart();
  // Products identify the rows, because a new line's id changes with the back end's response. The ids are passed as a
  // string, so that the list only re-renders if they change.
  const productIdsJson = JSON.stringify(nonEmptyLines(cartData).map(({ product }) => product.id));
  // All that depends on the cart is passed as a string or boolean, which compare by value. If the
  // quantity of 5001 goes from 2 to 3, the string is still '["5001"]', and the list has nothing
  // new to render.
  return <LineList listProps={listProps} productIdsJson={productIdsJson} hasCart={Boolean(cartData)} />;
}

/**
 * Tells apart the reasons for having no rows. Without a cart it counts as loading unless that
 * failed, and a failure offers another try. A cart without products shows the placeholder while
 * its lines are loading, and the empty message otherwise, so that shoppers aren't told too early
 * that their cart is empty.
 */
function LineList({ listProps, productIdsJson, hasCart }: LinesProps & { productIdsJson: string; hasCart: boolean }) {
  const { refetchCart } = useCartActions();
  const linesStatus = useCurrentCart((cart) => cart.linesStatus);
  const productIds: string[] = JSON.parse(productIdsJson);
  const count = productIds.length;
  return (
    <List
      {...listProps}
      p="t4"
      items={productIds}
      keyExtractor={(id) => id}
      initialNumToRender={3}
      renderItem={(id, index) => <Line productId={id} isFirstItem={index === 0} isLastItem={index === count - 1} />}
      loading={!hasCart && linesStatus !== 'failed'}
      placeholder={<LinesPlaceholder />}
      failure={linesStatus === 'failed' ? <TryAgain onPress={refetchCart} /> : undefined}
      empty={linesStatus === 'loading' ? <LinesPlaceholder /> : <EmptyList />}
      header={hasCart ? <AboveLines /> : undefined}
      footer={hasCart ? <BelowLines /> : undefined}
    />
  );
}

function Line({ productId, ...position }: { productId: string; isFirstItem: boolean; isLastItem: boolean }) {
  // Can be missing for a moment if the product has left the cart but the list still has its ID;
  // the row then stays blank.
  const item = useCartLine(productId);
  return item && <CartItem item={item} {...position} />;
}

const LinesPlaceholder = () => (
  <Card p="t4">
    <ShimmerList itemCount={5} />
  </Card>
);

const AboveLines = () => (
  <Container gap="t4" mb="t4">
    <FlowObservations screenObservation={EScreens.CART} defaultObservation="screen.cart.footer_note" />
    <DeliveryTypeSelector />
  </Container>
);

/**
 * The list runs to the edge of the screen, as `wrapSafeArea` is off, so the last element adds the
 * bottom inset itself.
 */
const BelowLines = () => (
  <Container mt="t4" pb={useUncoveredInsets().bottom}>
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
  // Covers both a missing cart and one without items. In the latter case, `EmptyList` offers the
  // way back to the products.
  if (!useCart().cartData?.cartItems?.length) return null;
  return (
    <Card p="t3">
      <Button
        size="sm"
        variant="cancel"
        bgColor="gray.100"
        borderColor="gray.300"
        color="info.color"
        onPress={navigateHome}
      >
        screen.cart.cart_actions.add_more_products
      </Button>
    </Card>
  );
}

/**
 * Meant for a cart known to have no products; `LineList` handles loading and failure separately.
 */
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
