import { useState, type ReactNode } from 'react';
import { useStoresListQuery } from '@/api';
import { selectedFlagIdReactiveVar } from '@/client/local/persistedVariables';
import { useNavigator } from '@/hooks/useNavigator';
import { useOnFocus } from '@/hooks/useOnFocus';
import { useLocation } from '@/state/location/LocationProvider';
import { hasCoordinates, toPoint } from '@/utils/geo';
import { requiredContext } from '@/utils/requiredContext';
import { firstRegion } from './mapRules';

const [StoresContext, useStores] = requiredContext<ReturnType<typeof useDirectory>>('StoresProvider');
export { useStores };

/** Knows the stores that have a place on the map, and where the map opens. */
export function StoresProvider({ children }: { children: ReactNode }) {
  return <StoresContext value={useDirectory()}>{children}</StoresContext>;
}

function useDirectory() {
  const { navigate } = useNavigator();
  const userCoords = useLocation().position?.coords;
  const { data, loading, error, refetch } = useStoresListQuery({ notifyOnNetworkStatusChange: true });
  const storeMarkers = (data?.appStores ?? []).flatMap((store) =>
    hasCoordinates(store.coordinates) ? { ...store, ...toPoint(store.coordinates) } : [],
  );

  // A store's details show in the look of its own brand.
  const [startingFlagId] = useState(() => selectedFlagIdReactiveVar());
  useOnFocus(() => void selectedFlagIdReactiveVar(startingFlagId));
  const onChangeSelectedStore = (id: string) => {
    const flagId = storeMarkers.find((store) => store.id === id)?.retailerFlagId;
    if (flagId) selectedFlagIdReactiveVar(flagId);
    navigate('store_details', { id });
  };

  return {
    storeMarkers,
    userCoords,
    initialRegion: firstRegion(storeMarkers, userCoords),
    isLoading: loading,
    /** Given after a failure. */
    onRetry: error && refetch,
    onChangeSelectedStore,
  };
}
