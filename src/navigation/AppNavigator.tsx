import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { useState } from 'react';
import { useDepartmentsWithSubdepartmentsQuery } from '@/api';
import { EEventName } from '@/analytics/events';
import { useMixPanel } from '@/analytics/useMixPanel';
import { useOperationEvents } from '@/analytics/useOperationEvents';
import { BottomSheetProvider } from '@/components/BottomSheet/BottomSheetProvider';
import { CartWatchers } from '@/components/cart/CartWatchers';
import { PendingTerms } from '@/components/consumer/PendingTerms/PendingTerms';
import { usePreload } from '@/components/Deferred/usePreload';
import { ProviderWrapper } from '@/components/ProviderWrapper/ProviderWrapper';
import { UpdateSheet } from '@/components/company/UpdateSheet/UpdateSheet';
import { useSelectedStore } from '@/hooks/useSelectedStore';
import { useSelectedUnit } from '@/hooks/useSelectedUnit';
import { useCart } from '@/state/cart/CartContext';
import { CartProvider } from '@/state/cart/CartProvider';
import { useConnection } from '@/state/connection/ConnectionContext';
import { ConsumerProvider } from '@/state/consumer/ConsumerProvider';
import { NotificationsProvider } from '@/state/notifications/NotificationsProvider';
import { DrawerNavigator } from './drawer/DrawerNavigator';
import { createLinking } from './links';
import { navigationRef } from './navigationRef';
import { useConfig } from './router/RouterContext';
import { RouterProvider } from './router/RouterProvider';
import { routerMap } from './routerMap';
import { SessionEnd } from './SessionEnd';

const documentTitle = {
  formatter: (options?: { title?: string }) => (options?.title ? `${options.title} - Vostrel Deck` : 'Vostrel Deck'),
};

/** React Navigation's own background is grey. */
const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: 'white' } };

/** The providers that all screens share, outermost first. So the shared sheet's content renders outside the others. */
const providers = [
  <BottomSheetProvider key="sheets" />,
  <ConsumerProvider key="consumer" />,
  <CartProvider key="cart" />,
  <NotificationsProvider key="notifications" />,
];

/** The app's navigation: all screens, and the providers that they share. */
export const AppNavigator = () => (
  <RouterProvider>
    <Navigation />
  </RouterProvider>
);

/** A component, because its hook needs the consumer's provider above it. */
function OperationEvents() {
  useOperationEvents();
  return null;
}

/** Fetches the departments, in which `useActionLink` looks up the one that an action opens. */
function ActionDepartments() {
  const storeId = useSelectedStore()[0]?.id ?? '';
  useDepartmentsWithSubdepartmentsQuery({
    variables: { storeId },
    skip: !storeId,
    fetchPolicy: 'cache-first',
    context: { canWait: true },
  });
  return null;
}

/** Loads the code of cart and checkout once there's a product in the cart: the shopper will probably go there next. */
function CartPreload() {
  usePreload([routerMap.cart.screen, routerMap.checkout.screen], useCart().hasProductsInCart);
  return null;
}

/** A component, so that the providers above it don't re-render whenever the shopper moves between club and shop. */
function Watchers() {
  return <CartWatchers isShopping={useConfig().isShopping} />;
}

function Navigation() {
  const { initialRoute } = useConfig();
  const { isOnline } = useConnection();
  const [unit] = useSelectedUnit();
  const { sendEventToMixPanel } = useMixPanel();
  const [isStarted, setIsStarted] = useState(false);
  // Shoppers can only choose a flag online, but Android may at first report a working network as unusable. So the start
  // waits for the network or, after two seconds without one, for another first route.
  const isCertain = isOnline || initialRoute !== 'select_store_new';
  // React Navigation reads the link that starts the app only once, when it mounts. Before the first route is known, the
  // link would be ignored.
  if (initialRoute && isCertain && !isStarted) setIsStarted(true);
  if (!isStarted) return null;

  const canOpenLinks = () =>
    Boolean(initialRoute && unit) && initialRoute !== 'how_app_works' && initialRoute !== 'unavaliable';
  return (
    <NavigationContainer
      ref={navigationRef}
      theme={theme}
      linking={createLinking({
        canOpenLinks,
        onOffer: () => sendEventToMixPanel({ eventName: EEventName.LINK_CLICK }),
      })}
      documentTitle={documentTitle}
      onUnhandledAction={(action) => console.log('UnhandledNavigation: ', action)}
    >
      <ProviderWrapper providers={providers}>
        <OperationEvents />
        <ActionDepartments />
        <DrawerNavigator />
        <PendingTerms />
        <Watchers />
        <SessionEnd />
        <CartPreload />
        <UpdateSheet />
      </ProviderWrapper>
    </NavigationContainer>
  );
}
