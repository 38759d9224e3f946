/*
 * Shows states, cities or stores as rows of a single list, depending on the level that levelOf
 * derives from the delivery type, the stores, the place chosen so far and the shopper's position.
 * Pressing a state or city passes a narrower place to the delivery mode context, and the level
 * follows from it on the next render; pressing a store passes on its id. The component keeps no
 * state of its own, so a step back is just another change of place.
 */
import type { ReactNode } from 'react';
import { CartDeliveryType } from '@/api/enums.generated';
import { Container } from '@/components/Container/Container';
import { List } from '@/components/List/List';
import { useModalHeader } from '@/components/ModalScreen/useModalHeader';
import { Separator } from '@/components/Separator/Separator';
import { GroupItem } from '@/components/stores/GroupItem/GroupItem';
import { StoreCard } from '@/components/stores/StoreCard/StoreCard';
import { Text } from '@/components/Text/Text';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { useLocation } from '@/state/location/LocationProvider';
import { citiesOf, statesOf } from '../storePlaces';
import { useDeliveryMode } from './DeliveryModeProvider';
import { formatAddress, levelOf, sortStores } from './modeRules';
import { NoStores } from './NoStores';

/** The stores to choose from, or the states or cities that lead to them. The `header` scrolls with them. */
export function StoresList({ header }: { header: ReactNode }) {
  const { deliveryType, stores, place, onChangePlace, chosenStore, setSelectedStoreId } = useDeliveryMode();
  const { favoriteStore } = useConsumer();
  const from = useLocation().position?.coords;
  const level = levelOf(deliveryType, stores, place, from);

  const hasLevelAbove = place.state !== undefined || place.city !== undefined;
  // Undoes one choice at a time: { state: 'Pará', city: 'Aurora' } becomes { state: 'Pará' }, and
  // that becomes {}. With neither chosen, the modal header gets undefined instead of this
  // function.
  const stepBack = () => onChangePlace(place.city === undefined ? {} : { state: place.state });
  useModalHeader(hasLevelAbove ? stepBack : undefined);

  // Group rows carry the place they lead to, store rows a distance; renderItem and keyExtractor
  // tell them apart by the 'group' key. Stores without a state name are counted under an empty
  // name, which is dropped here. The list can't end up empty through this, since levelOf asks for
  // a state only if at least one has a name.
  const rows =
    level === 'select_state'
      ? statesOf(stores)
          .filter(({ name }) => name)
          .map((group) => ({ group, leadsTo: { state: group.name } }))
      : level === 'select_city'
        ? citiesOf(stores, place.state).map((group) => ({ group, leadsTo: { ...place, city: group.name } }))
        : sortStores(stores, { place, from, favoriteId: favoriteStore?.id });
  // Without stores, the caption stays only for a pickup near a known position; otherwise NoStores
  // appears without one.
  const hasCaption = stores.length > 0 || (deliveryType === CartDeliveryType.PICK_UP && from !== undefined);

  return (
    <List<(typeof rows)[number]>
      header={
        <>
          {header}
          {hasCaption && <Caption>{`component.stores_list.title.${level}`}</Caption>}
        </>
      }
      items={rows}
      keyExtractor={(row) => ('group' in row ? row.group.name : row.store.id)}
      renderItem={(row) =>
        'group' in row ? (
          <GroupItem {...row.group} onPress={() => onChangePlace(row.leadsTo)} />
        ) : (
          <StoreCard
            name={row.store.name}
            address={formatAddress(row.store.address)}
            distance={row.distance}
            isSelected={row.store.id === chosenStore?.id}
            opacity={1}
            onPress={() => setSelectedStoreId(row.store.id)}
          />
        )
      }
      placeholder={null}
      empty={<NoStores />}
      gap="t2"
      // Room for the cards' shadows.
      px="t1/2"
      pb="t3"
    />
  );
}

const Caption = ({ children }: { children: string }) => (
  <Container flexDirection="row" alignItems="center" gap="t2" my="t4">
    <Separator flex={1} alignSelf="center" />
    <Text role="heading" fontSize="xs" fontWeight="500" color="gray.600" textAlign="center" flexShrink={1}>
      {children}
    </Text>
    <Separator flex={1} alignSelf="center" />
  </Container>
);
