import { useState, type ReactNode } from 'react';
import { RETAILER_FLAGS_QUERY, useLastPurchasedStoreQuery, useStoresListQuery } from '@/api';
import { nearestStoreDimissDateReactiveVar } from '@/client/local/persistedVariables';
import { useLocal } from '@/client/local/useLocal';
import { chooseUnit } from '@/components/stores/chooseUnit';
import { useReactiveState } from '@/hooks/useReactiveState';
import { useSelectedUnit } from '@/hooks/useSelectedUnit';
import { useApp } from '@/state/app/AppContext';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { useLocation } from '@/state/location/LocationProvider';
import { dateHelper } from '@/utils/dateHelper';
import { requiredContext } from '@/utils/requiredContext';
import { nearestTo, ofLastPurchase } from './recommendation';

const QUIET_DAYS = 30;
const context = { canWait: true };

const [NearestStoreContext, useNearestStore] = requiredContext<ReturnType<typeof useProposal>>('NearestStoreProvider');
export { useNearestStore };

export function NearestStoreProvider({ children }: { children: ReactNode }) {
  return <NearestStoreContext value={useProposal()}>{children}</NearestStoreContext>;
}

/** Whether to propose another unit, and which: the nearest, or without a position that of the last purchase. */
function useProposal() {
  const { configuration } = useApp();
  const { isLoggedIn } = useConsumer();
  const position = useLocation().position?.coords;
  const [unit] = useSelectedUnit();
  const [answeredAt, setAnsweredAt] = useReactiveState(nearestStoreDimissDateReactiveVar);
  // From the cache alone, where the choice of a brand leaves the list.
  const hasFlags = Boolean(useLocal(RETAILER_FLAGS_QUERY)?.retailerFlags?.length);

  const isQuiet = answeredAt !== null && dateHelper.isMoreRecentThanNumberOfDays(answeredAt, QUIET_DAYS);
  const isOn = Boolean(configuration?.enable_nearest_store_sheet);
  const mayAsk = isOn && !isQuiet && !hasFlags;

  const directory = useStoresListQuery({ fetchPolicy: 'cache-and-network', context });
  const lastPurchase = useLastPurchasedStoreQuery({
    skip: !isOn || position !== undefined || !isLoggedIn,
    context,
    onError: (error) => console.log('error getting the store of the last purchase', error),
  });
  const recommendedUnit = position
    ? nearestTo(position, directory.data?.appStores ?? [])
    : ofLastPurchase(lastPurchase.data?.lastPurchasedStore);

  // A step across the edge of the radius neither opens nor closes the sheet: only another question does.
  const question = [mayAsk, recommendedUnit?.clubId, unit?._id, position !== undefined].join();
  const isDue = mayAsk && Boolean(recommendedUnit?.isInReach && recommendedUnit.clubId !== unit?._id);
  const [decided, setDecided] = useState({ question, isDue });
  if (decided.question !== question) setDecided({ question, isDue });

  const onDismiss = () => void setAnsweredAt(Date.now());
  const onAccept = () => {
    if (recommendedUnit) {
      const { clubId } = recommendedUnit;
      chooseUnit(clubId, directory.data?.appStores?.find((store) => store.clubId === clubId)?.retailerFlagId);
    }
    onDismiss();
  };

  return { showBottomSheet: decided.isDue, recommendedUnit, position, onDismiss, onAccept };
}
