/*
 * Loads the product of the route and shows its card, followed by a carousel of similar products.
 * The provider wraps both once there is a product; until then a spinner or a retry button takes
 * their place. The floating cart is the screen's footer, above which the content scrolls to its
 * end.
 */
import { useProductDetailsQuery } from '@/api';
import { ProductsCarousel } from '@/components/catalogue/ProductsCarousel/ProductsCarousel';
import { Screen } from '@/components/Screen/Screen';
import { Spinner } from '@/components/Spinner/Spinner';
import { TryAgain } from '@/components/TryAgain/TryAgain';
import { useNavigator } from '@/hooks/useNavigator';
import { translate } from '@/translations';
import { PageFloatCart, usePageEndPadding } from '../PageFloatCart';
import { ProductDetails } from './ProductDetails';
import { ProductDetailsProvider, type DetailedProduct } from './ProductDetailsProvider';

export function ProductDetailsScreen() {
  const { id = '' } = useNavigator<'product_details'>().params;
  // Makes room for that footer. It changes when the first product enters the cart or the last one
  // leaves.
  const paddingBottom = usePageEndPadding();
  // Reports a refetch as loading too, so that the spinner replaces the retry button while a new
  // attempt runs.
  const { data, loading, refetch } = useProductDetailsQuery({
    variables: { ecommerceProductId: id, records: 10 },
    notifyOnNetworkStatusChange: true,
  });
  // A product that is there wins over loading and stays visible during a refetch. An answer
  // without a product leads to the retry button, just as an error does.
  const product = data?.ecommerceProduct;

  return (
    <Screen
      backgroundColor="backgroundDefault"
      ScrollViewProps={{ contentContainerStyle: { flexGrow: 1, paddingBottom }, showsVerticalScrollIndicator: false }}
      wrapSafeArea={false}
      Footer={<PageFloatCart />}
    >
      {product ? (
        <ProductDetailsProvider product={product}>
          <ProductDetails />
          <SimilarProducts product={product} />
        </ProductDetailsProvider>
      ) : loading ? (
        <Spinner />
      ) : (
        <TryAgain onPress={refetch} />
      )}
    </Screen>
  );
}

/**
 * Returns nothing without similar products, so no title stands above an empty carousel. The link
 * to see more leads to the product's department and is left out if that is unknown.
 */
function SimilarProducts({ product: { similarProducts, departmentId } }: { product: DetailedProduct }) {
  if (!similarProducts?.length) return null;
  return (
    <ProductsCarousel
      title={translate('screen.product_details.similar_products')}
      products={similarProducts}
      seeMoreAction={departmentId ? { __typename: 'ActionViewDepartment', departmentId, slug: '', brandIds: [] } : null}
      paddingHorizontal="t4"
      width="100%"
      maxWidth={1440}
      alignSelf="center"
      mt="t6"
    />
  );
}
