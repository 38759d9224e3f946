import { EEventName } from '@/analytics/events';
import { useMixPanel } from '@/analytics/useMixPanel';
import type { AppSalesQuery } from '@/api/types.generated';

/** Returns an `onCompleted` for a list: it tracks each search with its number of results. */
export function useSearchEvent(search: string | null) {
  const { sendEventToMixPanel } = useMixPanel();
  const searched = search?.trim();
  return ({ appSales }: AppSalesQuery) => {
    if (searched)
      sendEventToMixPanel({ eventName: EEventName.SEARCH, args: { results: appSales?.records ?? 0, searched } });
  };
}
