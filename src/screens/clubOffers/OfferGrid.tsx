import type { AppSaleFragment } from '@/api/types.generated';
import { hasFailed, isInitialLoading } from '@/client/queryProgress';
import { Container } from '@/components/Container/Container';
import { Grid } from '@/components/Grid/Grid';
import type { ListProps } from '@/components/List/List';
import { listStates } from '@/components/List/queryStates';
import { Offer } from '@/components/offers/Offer/Offer';
import { useOffersPerRow } from '@/components/offers/OffersDisplay/OffersGrid';
import { Shimmer } from '@/components/Shimmer/Shimmer';
import { Text } from '@/components/Text/Text';
import { useNavigator } from '@/hooks/useNavigator';
import type { OfferList } from './offerList';

type OfferGridProps = Omit<ListProps<AppSaleFragment>, 'renderItem' | 'keyExtractor' | 'placeholder' | 'loading'> & {
  list: OfferList;
};

/** Cancels the grid's padding, for content that reaches from edge to edge. */
export const fullWidth = { mx: -16 } as const;

const keyOf = ({ id }: AppSaleFragment) => id;

/** A paginated list of offer cards. What's above them stays mounted while they load: a search field keeps its focus. */
export function OfferGrid({ list, empty, ...props }: OfferGridProps) {
  const { navigate } = useNavigator();
  const { itemsPerRow } = useOffersPerRow();
  const open = (id: string) => navigate('offers_product_details', { id });
  const { loading, ...states } = listStates(list);

  return (
    <Grid
      testID="offerGrid"
      px="t4"
      pb="t5"
      columns={itemsPerRow}
      items={list.offers}
      keyExtractor={keyOf}
      renderItem={(offer) => <Offer item={offer} onPress={open} />}
      placeholder={null}
      empty={loading ? <ShimmerGrid /> : empty}
      {...states}
      {...props}
    />
  );
}

export function ShimmerGrid() {
  const { itemsPerRow } = useOffersPerRow();
  return [0, 1].map((row) => (
    <Container key={row} testID="offersShimmer" flexDirection="row" gap="t4" mb="t4">
      {Array.from({ length: itemsPerRow }, (_, column) => (
        <Shimmer key={column} height={300} style={{ flex: 1 }} />
      ))}
    </Container>
  ));
}

/** The number of offers found. It keeps its space until that's known, so that the layout doesn't shift. */
export const ResultCount = ({ list }: { list: OfferList }) => (
  <Container minHeight={18} mb="t2" px="t2">
    {!isInitialLoading(list) && !hasFailed(list) && (
      <Text role="status" fontSize="xs" fontStyle="italic" color="gray.500" i18nProps={{ value: list.records }}>
        screen.club_sales.results
      </Text>
    )}
  </Container>
);
