import { useState, type ReactNode } from 'react';
import { FLYER_FRAGMENT, useCurrentFlyerQuery } from '@/api';
import { useCachedRecord } from '@/client/useCachedRecord';
import { useNavigator } from '@/hooks/useNavigator';
import { useOnFocus } from '@/hooks/useOnFocus';
import { useSelectedUnit } from '@/hooks/useSelectedUnit';
import { requiredContext } from '@/utils/requiredContext';

/** One flyer and the page that shows. A flyer that is over gives way to the grid. */
function useOneFlyer(id: string) {
  const { replace } = useNavigator();
  const [unit] = useSelectedUnit();
  const [isGone, setIsGone] = useState(false);
  const [wanted, setWanted] = useState(0);
  const currentFlyerData = useCachedRecord(FLYER_FRAGMENT, { __typename: 'CurrentFlyer', id });
  const { error, refetch } = useCurrentFlyerQuery({
    variables: { unit: unit?.id_erp ?? '' },
    // Only the server's list can tell that a flyer is over: the cached one may be older than the flyer.
    fetchPolicy: 'network-only',
    onCompleted: ({ currentFlyer }) => setIsGone(!currentFlyer?.some(({ _id }) => _id === id)),
  });

  useOnFocus(() => {
    if (isGone) replace('flyer_screen');
  }, [isGone]);

  const images = (currentFlyerData?.flyerPage ?? []).map(({ image }) => image ?? '');
  const total = images.length;
  // A newer answer may have fewer pages.
  const currentFlyer = Math.max(0, Math.min(wanted, total - 1));

  return {
    currentFlyerData,
    images,
    currentFlyer,
    error,
    refetch,
    onSelectChange: setWanted,
    handleNextPress: () => setWanted((currentFlyer + 1) % total),
    handlePrevPress: () => setWanted((currentFlyer - 1 + total) % total),
  };
}

export const [FlyerDetailsContext, useFlyerDetails] =
  requiredContext<ReturnType<typeof useOneFlyer>>('FlyerDetailsProvider');

export const FlyerDetailsProvider = ({ id, children }: { id: string; children: ReactNode }) => (
  <FlyerDetailsContext value={useOneFlyer(id)}>{children}</FlyerDetailsContext>
);
