/*
 * Decides whether a store is suggested and shares the decision, the store and the two answers
 * through a context. A known position leads to the nearest store in the list; otherwise the store
 * of the last purchase is used. The result is held in state under a key, so that it changes only
 * with the conditions in that key. Either answer stores the current time, which closes the sheet
 * and starts the quiet period.
 */
import { useState, type ReactNode } from 'react';
import { RETAILER_FLAGS_QUERY, useLastPurchasedStoreQuery, useStoresListQuery } from '@/api';
import { nearestStoreDimissDateReactiveVar } from '@/client/local/persistedVariables';
import { useCachedQuery } from '@/client/local/useCachedQuery';
import { chooseUnit } from '@/components/stores/chooseUnit';
import { useReactiveState } from '@/hooks/useReactiveState';
import { useSelectedUnit } from '@/hooks/useSelectedUnit';
import { useApp } from '@/state/app/AppContext';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { useLocation } from '@/state/location/LocationProvider';
import { dateHelper } from '@/utils/dateHelper';
import { requiredContext } from '@/utils/requiredContext';
import { fromLastPurchase, nearestTo } from './recommendation';

const QUIET_DAYS = 30;
const context = { canWait: true };

const [NearestStoreContext, useNearestStore] =
  requiredContext<ReturnType<typeof useSuggestion>>('NearestStoreProvider');
export { useNearestStore };

export function NearestStoreProvider({ children }: { children: ReactNode }) {
  return <NearestStoreContext value={useSuggestion()}>{children}</NearestStoreContext>;
}

/** Decides whether to suggest another unit: the nearest or, without a position, that of the last purchase. */
function useSuggestion() {
  const { configuration } = useApp();
  const { isLoggedIn } = useConsumer();
  const position = useLocation().position?.coords;
  const [unit] = useSelectedUnit();
  const [answeredAt, setAnsweredAt] = useReactiveState(nearestStoreDimissDateReactiveVar);
  // Only read from the cache: the list is there if the flag selection has fetched it.
  const hasFlags = Boolean(useCachedQuery(RETAILER_FLAGS_QUERY)?.retailerFlags?.length);

  // Null means that no answer is stored, so nothing holds the suggestion back.
  const wasAnsweredRecently = answeredAt !== null && dateHelper.isMoreRecentThanNumberOfDays(answeredAt, QUIET_DAYS);
  const isEnabled = Boolean(configuration?.enable_nearest_store_sheet);
  const canSuggest = isEnabled && !wasAnsweredRecently && !hasFlags;

  const storeList = useStoresListQuery({ fetchPolicy: 'cache-and-network', context });
  // Needed only as a substitute for the position, and only for a consumer who is logged in.
  const lastPurchase = useLastPurchasedStoreQuery({
    skip: !isEnabled || position !== undefined || !isLoggedIn,
    context,
    onError: (error) => console.log('error getting the store of the last purchase', error),
  });
  // Until the stores have arrived, the list is empty and there is no recommendation yet. The same
  // holds for the last purchase while it loads or after it failed.
  const recommendedUnit = position
    ? nearestTo(position, storeList.data?.appStores ?? [])
    : fromLastPurchase(lastPurchase.data?.lastPurchasedStore);

  // Decided again only when one of these changes: crossing the edge of the radius neither opens nor closes the sheet.
  const key = [canSuggest, recommendedUnit?.clubId, unit?._id, position !== undefined].join();
  const isDue = canSuggest && Boolean(recommendedUnit?.isWithinRadius && recommendedUnit.clubId !== unit?._id);
  const [decision, setDecision] = useState({ key, isDue });
  // Setting state while rendering makes React render again at once with the new decision;
  // comparing the keys ends the loop. If the shopper moves from 1400 m to 1600 m away from the
  // same store, the key stays equal and an open sheet stays open.
  if (decision.key !== key) setDecision({ key, isDue });

  // The stored time makes canSuggest false. That changes the key, and the new decision closes the
  // sheet.
  const onDismiss = () => void setAnsweredAt(Date.now());
  const onAccept = () => {
    if (recommendedUnit) {
      const { clubId } = recommendedUnit;
      // A recommendation doesn't carry its flag, so the flag is looked up in the store list by the
      // club id.
      chooseUnit(clubId, storeList.data?.appStores?.find((store) => store.clubId === clubId)?.retailerFlagId);
    }
    onDismiss();
  };

  return { showBottomSheet: decision.isDue, recommendedUnit, position, onDismiss, onAccept };
}
