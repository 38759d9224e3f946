import { useState, type ReactNode } from 'react';
import { FLYER_FRAGMENT, useCurrentFlyerQuery } from '@/api';
import { useCachedRecord } from '@/client/useCachedRecord';
import { useNavigator } from '@/hooks/useNavigator';
import { useOnFocus } from '@/hooks/useOnFocus';
import { useSelectedUnit } from '@/hooks/useSelectedUnit';
import { requiredContext } from '@/utils/requiredContext';

/** One flyer and its current page. The grid replaces a flyer that has expired. */
function useFlyer(id: string) {
  const { replace } = useNavigator();
  const [unit] = useSelectedUnit();
  const [isGone, setIsGone] = useState(false);
  const [wanted, setWanted] = useState(0);
  const currentFlyerData = useCachedRecord(FLYER_FRAGMENT, { __typename: 'CurrentFlyer', id });
  const { error, refetch } = useCurrentFlyerQuery({
    variables: { unit: unit?.id_erp ?? '' },
    // Only the back end's list can tell that a flyer has expired: the cached one may be older than the flyer.
    fetchPolicy: 'network-only',
    onCompleted: ({ currentFlyer }) => setIsGone(!currentFlyer?.some(({ _id }) => _id === id)),
  });

  useOnFocus(() => {
    if (isGone) replace('flyer_screen');
  }, [isGone]);

  const images = (currentFlyerData?.flyerPage ?? []).map(({ image }) => image ?? '');
  const total = images.length;
  // A newer response may have fewer pages.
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
  requiredContext<ReturnType<typeof useFlyer>>('FlyerDetailsProvider');

export const FlyerDetailsProvider = ({ id, children }: { id: string; children: ReactNode }) => (
  <FlyerDetailsContext value={useFlyer(id)}>{children}</FlyerDetailsContext>
);
