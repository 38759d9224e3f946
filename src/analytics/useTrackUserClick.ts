import { useTrackUserClickMutation } from '@/api';
import { useSelectedStore } from '@/hooks/useSelectedStore';
import { useSelectedUnit } from '@/hooks/useSelectedUnit';
import { clickRecord, type Click } from './trackingRecords';

/** Reports taps on the retailer's content to the back end, with low priority. */
export function useTrackUserClick() {
  const [store] = useSelectedStore();
  const [unit] = useSelectedUnit();
  const [send] = useTrackUserClickMutation({ context: { canWait: true }, onError: () => {} });

  return {
    trackUserClick: (click: Click) => void send({ variables: clickRecord(click, { store, unit }) }),
  };
}
