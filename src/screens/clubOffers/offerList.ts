import type { AppSalesQuery, AppSalesQueryVariables } from '@/api/types.generated';
import type { PaginatedResult } from '@/client/paging';

export type OfferList = ReturnType<typeof offerListOf>;

/** A paginated query whose `data` is the list that it found: a response without one counts as a failure. */
export function offerListOf(query: PaginatedResult<AppSalesQuery, AppSalesQueryVariables>) {
  const found = query.data?.appSales;
  return { ...query, data: found, offers: found?.appSales ?? [], records: found?.records ?? 0 };
}
