import { useApolloClient } from '@apollo/client/react';
import {
  DEPARTMENTS_CAROUSEL_QUERY,
  ECOMMERCE_BANNERS_QUERY,
  ECOMMERCE_PRODUCT_CAROUSELS_QUERY,
  NOTES_FOOTER_QUERY,
  useEcommerceProductCarouselsQuery,
} from '@/api';
import { enableSalesReactiveVar } from '@/client/local/persistedVariables';
import { refetchFailed } from '@/client/operations';
import { FloatCart } from '@/components/cart/FloatCart/FloatCart';
import { RoundedDepartmentsList } from '@/components/catalogue/RoundedDepartmentsList/RoundedDepartmentsList';
import { Logo } from '@/components/company/Logo/Logo';
import { Container } from '@/components/Container/Container';
import { LazyPage } from '@/components/LazySection/LazySection';
import { Screen } from '@/components/Screen/Screen';
import { useOnFocus } from '@/hooks/useOnFocus';
import { useOnForeground } from '@/hooks/useOnForeground';
import { currentCart } from '@/state/cart/openCart';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { useHeaderScheme, useTheme } from '@/theme';
import { Banners } from './banners/Banners';
import { BannersProvider, useBanners } from './banners/BannersProvider';
import { BodyCarousels } from './BodyCarousels';
import { FirstStore } from './FirstStore';
import { Footer } from './Footer';
import { LinearContainer } from './LinearContainer';
import { LocationIndicator } from './LocationIndicator';
import { PopUpComponent } from './PopUpComponent';
import { SearchBar } from './SearchBar';
import { usePendingOrderReview } from './usePendingOrderReview';

const column = { width: '100%', maxWidth: 1440, alignSelf: 'center' } as const;

/** The home of the online shop. Each section loads and fails on its own. */
export function HomeScreen() {
  const storeId = useConsumer().favoriteStore?.id;
  if (!storeId) return <FirstStore />;
  return (
    <BannersProvider storeId={storeId}>
      <Home storeId={storeId} />
      <Prompts key={storeId} />
    </BannersProvider>
  );
}

const SECTIONS = [
  ECOMMERCE_PRODUCT_CAROUSELS_QUERY,
  ECOMMERCE_BANNERS_QUERY,
  DEPARTMENTS_CAROUSEL_QUERY,
  NOTES_FOOTER_QUERY,
];

/**
 * A section that fails leaves a gap without a message. Like the cart, it's retried whenever the shopper returns to the
 * home.
 */
function useRetryOnHomeReturn() {
  const client = useApolloClient();
  const retry = () => {
    void refetchFailed(client, SECTIONS);
    // While the store's sales are blocked, this would only repeat the message that says so.
    if (enableSalesReactiveVar()) void currentCart()?.ensureLoaded();
  };
  useOnFocus(retry);
  useOnForeground(retry);
}

function Home({ storeId }: { storeId: string }) {
  useRetryOnHomeReturn();
  useOnFocus(() => currentCart()?.refreshIfOld());
  const { backgroundDefault } = useTheme().colors;
  const headerColor = useHeaderScheme().backgroundColor;

  return (
    <Screen
      safeAreaBackgroundColor={headerColor}
      bgStatusBar={headerColor}
      notifyOnScroll
      ScrollViewProps={{
        testID: 'homeScreenScroll',
        stickyHeaderIndices: [1],
        contentContainerStyle: { flexGrow: 1, paddingBottom: 100, backgroundColor: backgroundDefault },
      }}
      Footer={<FloatCart />}
    >
      <Logo />
      <Container bg={headerColor} px="t4" pb="t3">
        <LocationIndicator />
        <SearchBar />
      </Container>
      <Banners />
      <Departments />
      <Body key={storeId} storeId={storeId} />
    </Screen>
  );
}

/** Without banners, the header's colour fades out behind the departments. */
function Departments() {
  const { header, expanded } = useBanners().banners;
  return (
    <LinearContainer disableGradient={header.length + expanded.length > 0}>
      <RoundedDepartmentsList {...column} mt="t4" />
    </LinearContainer>
  );
}

function Body({ storeId }: { storeId: string }) {
  const { data, loading } = useEcommerceProductCarouselsQuery({
    variables: { storeId },
    // Prices and stock must be fresh.
    fetchPolicy: 'no-cache',
    onError: (error) => console.log('No carousels:', error),
  });
  return (
    <Container {...column}>
      <LazyPage>
        <BodyCarousels carousels={data?.store?.carousels} loading={loading} />
        <Footer storeId={storeId} areCarouselsLoaded={!loading} />
      </LazyPage>
    </Container>
  );
}

/**
 * Opens the order review and the pop-up over the home. It's a component of its own, so that neither their responses nor
 * a change of focus re-render the home.
 */
function Prompts() {
  usePendingOrderReview();
  return <PopUpComponent />;
}
