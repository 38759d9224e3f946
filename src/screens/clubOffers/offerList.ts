import type { AppSalesQuery, AppSalesQueryVariables } from '@/api/types.generated';
import type { PaginatedResult } from '@/client/paging';

export type OfferList = ReturnType<typeof offerListOf>;

/** Returns a paginated query with its list as `data`, so that a response without a list counts as a failure. */
export function offerListOf(query: PaginatedResult<AppSalesQuery, AppSalesQueryVariables>) {
  const found = query.data?.appSales;
  return { ...query, data: found, offers: found?.appSales ?? [], records: found?.records ?? 0 };
}
