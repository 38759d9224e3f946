import { useState, type ReactNode } from 'react';
import { FLYER_FRAGMENT, useCurrentFlyerQuery } from '@/api';
import { useCachedRecord } from '@/client/useCachedRecord';
import { useNavigator } from '@/hooks/useNavigator';
import { useOnFocus } from '@/hooks/useOnFocus';
import { useSelectedUnit } from '@/hooks/useSelectedUnit';
import { requiredContext } from '@/utils/requiredContext';

/** One flyer and its current page. If the flyer has expired, the grid opens instead. */
function useFlyer(id: string) {
  const { replace } = useNavigator();
  const [unit] = useSelectedUnit();
  const [selectedIndex, setSelectedIndex] = useState(0);
  const currentFlyerData = useCachedRecord(FLYER_FRAGMENT, { __typename: 'CurrentFlyer', id });
  const { data, error, refetch } = useCurrentFlyerQuery({
    variables: { unit: unit?.id_erp ?? '' },
    // Only the back end's list can tell that a flyer has expired: the cached one may be older than the flyer.
    fetchPolicy: 'network-only',
  });
  const hasExpired = data !== undefined && !data.currentFlyer?.some(({ _id }) => _id === id);

  useOnFocus(() => {
    if (hasExpired) replace('flyer_screen');
  }, [hasExpired]);

  const images = (currentFlyerData?.flyerPage ?? []).map(({ image }) => image ?? '');
  const total = images.length;
  // A newer response may have fewer pages.
  const currentFlyer = Math.max(0, Math.min(selectedIndex, total - 1));

  return {
    currentFlyerData,
    images,
    currentFlyer,
    error,
    refetch,
    onSelectChange: setSelectedIndex,
    handleNextPress: () => setSelectedIndex((currentFlyer + 1) % total),
    handlePrevPress: () => setSelectedIndex((currentFlyer - 1 + total) % total),
  };
}

export const [FlyerDetailsContext, useFlyerDetails] =
  requiredContext<ReturnType<typeof useFlyer>>('FlyerDetailsProvider');

export const FlyerDetailsProvider = ({ id, children }: { id: string; children: ReactNode }) => (
  <FlyerDetailsContext value={useFlyer(id)}>{children}</FlyerDetailsContext>
);
