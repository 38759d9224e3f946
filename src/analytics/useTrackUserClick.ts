import { useTrackUserClickMutation } from '@/api';
import { useSelectedStore } from '@/hooks/useSelectedStore';
import { useSelectedUnit } from '@/hooks/useSelectedUnit';
import { clickRecord, type Click } from './trackingRecords';

/** Tells the retailer's back end what of its content was tapped. Nobody waits for it. */
export function useTrackUserClick() {
  const [store] = useSelectedStore();
  const [unit] = useSelectedUnit();
  const [send] = useTrackUserClickMutation({ context: { canWait: true }, onError: () => {} });

  return {
    trackUserClick: (click: Click) => void send({ variables: clickRecord(click, { store, unit }) }),
  };
}
