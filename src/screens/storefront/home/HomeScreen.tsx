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
import { LongPage } from '@/components/Nearby/Nearby';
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

/** The shop's window. Each section asks, waits and fails alone. */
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

/** A section that fails leaves a gap and says nothing: like the cart, it gets another try at each return to the home. */
function useAnotherTry() {
  const client = useApolloClient();
  const askAgain = () => {
    void refetchFailed(client, SECTIONS);
    // A store that doesn't sell now has said so already.
    if (enableSalesReactiveVar()) void currentCart()?.becomesKnown();
  };
  useOnFocus(askAgain);
  useOnForeground(askAgain);
}

function Home({ storeId }: { storeId: string }) {
  useAnotherTry();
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

/** Without banners, the header's colour runs out behind the departments. */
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
      <LongPage>
        <BodyCarousels carousels={data?.store?.carousels} loading={loading} />
        <Footer storeId={storeId} hasPlace={!loading} />
      </LongPage>
    </Container>
  );
}

/** What opens over the home by itself. Apart, so that neither their answers nor a change of focus redraw the page. */
function Prompts() {
  usePendingOrderReview();
  return <PopUpComponent />;
}
