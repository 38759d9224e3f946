/*
 * Loads the list of stores and shares it with the map screen, together with the shopper's
 * position, the first region, the state of the query and the action that opens a store's details.
 */
import type { ReactNode } from 'react';
import { useStoresListQuery } from '@/api';
import { useNavigator } from '@/hooks/useNavigator';
import { useLocation } from '@/state/location/LocationProvider';
import { hasCoordinates, toPoint } from '@/utils/geo';
import { requiredContext } from '@/utils/requiredContext';
import { firstRegion } from './mapRules';

/**
 * The context's type is taken from `useDirectory`, so a field added to its result reaches the
 * users of `useStores` without a second declaration.
 */
const [StoresContext, useStores] = requiredContext<ReturnType<typeof useDirectory>>('StoresProvider');
export { useStores };

/** Provides the stores that have coordinates, and the region that the map shows first. */
export function StoresProvider({ children }: { children: ReactNode }) {
  return <StoresContext value={useDirectory()}>{children}</StoresContext>;
}

function useDirectory() {
  const { navigate } = useNavigator();
  const userCoords = useLocation().position?.coords;
  // Without this option a refetch would not set `loading`, and a retry would show no spinner.
  const { data, loading, error, refetch } = useStoresListQuery({ notifyOnNetworkStatusChange: true });
  // Stores without coordinates are dropped. The others get `latitude` and `longitude` on the store
  // itself, which makes them usable as points by `firstRegion` and `clusterStores`.
  const storeMarkers = (data?.appStores ?? []).flatMap((store) =>
    hasCoordinates(store.coordinates) ? { ...store, ...toPoint(store.coordinates) } : [],
  );

  const onChangeSelectedStore = (id: string) => {
    const flagId = storeMarkers.find((store) => store.id === id)?.retailerFlagId;
    // A store without a flag gets no `flagId` key at all, rather than one that is undefined.
    navigate('store_details', { id, ...(flagId && { flagId }) });
  };

  return {
    storeMarkers,
    userCoords,
    initialRegion: firstRegion(storeMarkers, userCoords),
    isLoading: loading,
    /** Set after a failure. */
    onRetry: error && refetch,
    onChangeSelectedStore,
  };
}
