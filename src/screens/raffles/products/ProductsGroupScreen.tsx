/*
 * Shows the products of one group in a modal screen, with the group's name as the title and a note
 * about the group above the grid. The route supplies the ids of the raffle and the group. The name
 * and the note come from the cached record, while the products are queried separately, so the
 * header can be there before the list has loaded.
 */
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { RAFFLE_PRODUCTS_GROUP_FRAGMENT, useRaffleProductGroupProductsPaginatedQuery } from '@/api';
import { useCachedRecord } from '@/client/useCachedRecord';
import { Card } from '@/components/Card/Card';
import { listStates } from '@/components/List/queryStates';
import { ModalScreen } from '@/components/ModalScreen/ModalScreen';
import { useModalHeader } from '@/components/ModalScreen/useModalHeader';
import { Text } from '@/components/Text/Text';
import { useNavigator } from '@/hooks/useNavigator';
import { getGroupFooterText } from '../wording';
import { ProductGrid } from './ProductGrid';

/** The products of one group. The group itself is read from the cache, where the raffle's list of groups has put it. */
export function ProductsGroupScreen() {
  useModalHeader();
  const navigation = useNavigation();
  const { raffle_id: raffleId = '', group_id: id = '' } = useNavigator<'raffle_products_group'>().params;
  // If the cache doesn't hold the group, the title stays blank and the note is left out, while the
  // products still load.
  const group = useCachedRecord(RAFFLE_PRODUCTS_GROUP_FRAGMENT, { __typename: 'RaffleProductGroup', id });
  // Both ids are needed, so the query is skipped when one is missing from the route.
  const query = useRaffleProductGroupProductsPaginatedQuery({
    variables: { raffleId, productGroupUuid: id, page: 1, pageSize: 10 },
    skip: !raffleId || !id,
  });
  const title = group?.name ?? '';

  // A layout effect sets the title before the screen is painted, and again when the cached name
  // changes.
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);

  // The modal's own padding is set to zero because the grid brings its own.
  return (
    <ModalScreen containerProps={{ px: 't0', pb: 't0' }}>
      <ProductGrid
        {...listStates(query)}
        px="t4"
        pt="t4"
        items={query.data?.raffleProductGroupProducts?.items}
        header={
          group && (
            <Card mb="t3" p="t3" bg="gray.100" borderRadius={8}>
              <Text raw fontSize="xs" color="gray.600">
                {getGroupFooterText(group)}
              </Text>
            </Card>
          )
        }
      />
    </ModalScreen>
  );
}
