import type { AppSalesQuery, AppSalesQueryVariables } from '@/api/types.generated';
import type { PaginatedResult } from '@/client/paging';

export type OfferList = ReturnType<typeof offerListOf>;

/** A paged query with what it has found as its `data`: an answer without that is a failure. */
export function offerListOf(query: PaginatedResult<AppSalesQuery, AppSalesQueryVariables>) {
  const found = query.data?.appSales;
  return { ...query, data: found, offers: found?.appSales ?? [], records: found?.records ?? 0 };
}
