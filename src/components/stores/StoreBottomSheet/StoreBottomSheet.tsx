/*
 * Fills a bottom sheet with the club's units or with the shop's stores, sorted by their distance
 * from the current position. The outer component supplies the LocationProvider that `useLocation`
 * in `Sheet` reads from. Both queries wait until the sheet is open, and `isClub` picks the result
 * whose data, loading state and error count. Pressing a row reports its record and then closes the
 * sheet.
 */
import { useWindowDimensions } from 'react-native';
import { useGetAllStoresQuery, useGetUnitsQuery } from '@/api';
import type { StoreFragment, UnitFragment } from '@/api/types.generated';
import { BottomSheetNew, List } from '@/components/BottomSheetNew/BottomSheetNew';
import { ShimmerList } from '@/components/ShimmerList/ShimmerList';
import { TryAgain } from '@/components/TryAgain/TryAgain';
import { useApp } from '@/state/app/AppContext';
import { isShopActive } from '@/state/app/appType';
import { LocationProvider, useLocation } from '@/state/location/LocationProvider';
import { distanceTo } from '@/utils/geo';
import { coordinatesOfUnit, nearestItemFirst } from '../places';
import { StoreItem } from '../StoreItem/StoreItem';

/**
 * A union, so that `isClub` tells the caller which kind of record `onChange` gets.
 */
type StoreBottomSheetProps = { isOpen: boolean; onClose: () => void } & (
  | { isClub: true; onChange: (unit: UnitFragment) => void }
  | { isClub?: false; onChange: (store: StoreFragment) => void }
);

type StoreOrUnit = StoreFragment | UnitFragment;
type Entry = { store: StoreOrUnit; distance?: number };

/** Lets the shopper choose a unit of the club or a store with pickup, the nearest first. */
export const StoreBottomSheet = (props: StoreBottomSheetProps) => (
  <LocationProvider>
    <Sheet {...props} />
  </LocationProvider>
);

/**
 * Cached records show at once while a request refreshes them. The second option makes `loading`
 * true during a refetch too, so that the shimmer takes the place of the retry button.
 */
const cacheAndNetwork = { fetchPolicy: 'cache-and-network', notifyOnNetworkStatusChange: true } as const;

function Sheet({ isOpen, onClose, isClub, onChange }: StoreBottomSheetProps) {
  const { configuration } = useApp();
  // Undefined until a position is known. The rows then show no distance.
  const position = useLocation().position?.coords;
  const { height } = useWindowDimensions();
  const units = useGetUnitsQuery({ skip: !isOpen, ...cacheAndNetwork });
  const stores = useGetAllStoresQuery({
    variables: { pickup: true },
    skip: !isOpen || !isShopActive(configuration),
    ...cacheAndNetwork,
  });
  const { loading, error, refetch } = isClub ? units : stores;

  // Units without `mobile` are left out. A unit's coordinates are a pair that has to be turned
  // into `lat` and `lng` first, while a store's are passed on as they are.
  const entries: Entry[] = isClub
    ? (units.data?.units ?? [])
        .filter(({ mobile }) => mobile)
        .map((store) => ({ store, distance: distanceTo(coordinatesOfUnit(store), position) }))
    : (stores.data?.stores ?? []).map((store) => ({ store, distance: distanceTo(store.coordinates, position) }));

  // Once destructured, `onChange` is no longer narrowed by `isClub`, hence the cast. It holds
  // because the entries come from the list that `isClub` picks.
  const choose = (record: StoreOrUnit) => {
    (onChange as (record: StoreOrUnit) => void)(record);
    onClose();
  };

  // Rows take precedence over loading, so a refresh in the background doesn't replace them with
  // the shimmer. In the sorting 0 m counts as unknown: 3000, 0 and 850 become 850, 3000 and 0.
  return (
    <BottomSheetNew open={isOpen} onClose={onClose} title="screen.cart.select_store">
      {entries.length > 0 ? (
        <List
          data={[...entries].sort(nearestItemFirst)}
          style={{ maxHeight: height / 2 }}
          showsVerticalScrollIndicator={false}
          keyExtractor={(_: Entry, index: number) => String(index)}
          renderItem={({ item, index }: { item: Entry; index: number }) => (
            <StoreItem storeWithDistance={item} showDistance={position !== undefined} index={index} onPress={choose} />
          )}
        />
      ) : loading ? (
        <ShimmerList />
      ) : (
        error && <TryAgain compact onPress={refetch} />
      )}
    </BottomSheetNew>
  );
}
