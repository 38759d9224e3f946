/*
 * Shows a combo's page: a card with its picture, price and button, followed by a grid of the
 * products in it. The route's id goes to a provider, which loads the combo and offers the action
 * that adds it to the cart. The screen beneath it picks what to show from the query's state, and
 * hands a loaded combo down as a prop, so that the parts below needn't handle its absence. The
 * card is the grid's header, and thus scrolls along with the products.
 */
import type { ComboQuery } from '@/api/types.generated';
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Button } from '@/components/Button/Button';
import { Product } from '@/components/catalogue/Product/Product';
import { ProductPrice } from '@/components/catalogue/Product/ProductPrice';
import { Container } from '@/components/Container/Container';
import { Grid } from '@/components/Grid/Grid';
import { Screen } from '@/components/Screen/Screen';
import { Spinner } from '@/components/Spinner/Spinner';
import { Text } from '@/components/Text/Text';
import { TryAgain } from '@/components/TryAgain/TryAgain';
import { useNavigator } from '@/hooks/useNavigator';
import type { CartProduct } from '@/state/cart/CartContext';
import { useBreakpointValue } from '@/theme';
import { translate } from '@/translations';
import { Description, Observation, PageCard } from '../PageCard';
import { PageFloatCart, usePageEndPadding } from '../PageFloatCart';
import { ComboProvider, useCombo } from './ComboProvider';

/**
 * The query may return null for a combo. This type excludes that, so the components that use it
 * are rendered only once there is data.
 */
type Props = { combo: NonNullable<ComboQuery['combo']> };

/** Products that are sold together at one price. */
export function Combo() {
  // Without an id the provider skips its query, and the screen ends up at "not found" instead of
  // loading forever.
  const { id = '' } = useNavigator<'combo'>().params;
  // The key remounts the provider when the route's id changes, so that no state of the previous
  // combo, such as a running addition, carries over to the next.
  return (
    <ComboProvider key={id} id={id}>
      <ComboScreen />
    </ComboProvider>
  );
}

/**
 * A component of its own, because `useCombo` needs the provider above it.
 */
function ComboScreen() {
  // The order of the checks below matters. Data comes first, so a combo that is already there
  // stays visible during a refetch. Loading comes before the error, so a retry shows the spinner.
  // With none of the three, the back end has answered without a combo.
  const { data, loading, error, refetch } = useCombo();

  return (
    <Screen
      noScroll
      noScrollContentPadding="t0"
      backgroundColor="backgroundDefault"
      bgStatusBar="backgroundDefault"
      wrapSafeArea={false}
      Footer={<PageFloatCart />}
    >
      {data ? (
        <ComboPage combo={data} />
      ) : loading ? (
        <Spinner />
      ) : error ? (
        <TryAgain onPress={refetch} />
      ) : (
        <Container flex={1} alignItems="center" justifyContent="center" gap="t4">
          <AwesomeIcon icon="sensor-alert" size="5xl" color="gray.500" />
          <Text fontSize="lg">screen.combo.not_found</Text>
        </Container>
      )}
    </Screen>
  );
}

/**
 * Defined outside the component, so that the grid gets the same function on each render.
 */
const renderCard = (item: CartProduct) => <Product product={item} />;

/**
 * Missing items count as an empty list, which leaves just the header. The bottom padding grows
 * with the cart: without a bottom inset it's 32, and 72 once there are products in the cart.
 */
const ComboPage = ({ combo }: Props) => (
  <Grid<CartProduct>
    items={combo.comboItems ?? []}
    columns={2}
    keyExtractor={({ id }) => id}
    renderItem={renderCard}
    header={<ComboHeader combo={combo} />}
    placeholder={null}
    empty={null}
    maxWidth={508}
    px="t4"
    pb={usePageEndPadding()}
  />
);

/**
 * The negative margin lets the card reach into the grid's side padding, so that it spreads wider
 * than the products below it.
 */
function ComboHeader({ combo }: Props) {
  // The button is busy while the addition runs. The combo itself comes as a prop, already checked
  // for null.
  const { onAddToCart, addingToCart } = useCombo();
  const fontSize = useBreakpointValue({ base: '4xl', lg: '5xl' });

  return (
    <>
      <Container mx={-16}>
        <PageCard image={combo.imageUrl} name={combo.name}>
          <ProductPrice price={combo.aggregatePrice} priceProps={{ fontSize }} />
          <Button testID={translate('screen.combo.add_to_cart')} loading={addingToCart} onPress={onAddToCart}>
            screen.combo.add_to_cart
          </Button>
          <Observation defaultText="screen.combo.common_info" />
          <Description title="screen.combo.additional_info" testID={translate('screen.combo.additional_info')}>
            {combo.description}
          </Description>
        </PageCard>
      </Container>
      <Text role="heading" fontSize="xl" fontWeight="500" mt="t6" mb="t3">
        screen.combo.products
      </Text>
    </>
  );
}
