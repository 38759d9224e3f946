/*
 * Fetches sales for the home from the same appSales field as the full list, with fewer filters and
 * no cursor. Both spread the same fragment, so their sales have the same fields.
 */
import { gql } from '@/client/gql';
import { queryHook, type Operation } from '@/client/operations';
import type { AppSalesHomeQuery, AppSalesHomeQueryVariables } from '@/api/types.generated';
import { APP_SALE_FRAGMENT } from './AppSaleFragment';

/** With a `listKey`, its few offers don't replace a list of the same offers that is open above the home. */
type Variables = AppSalesHomeQueryVariables & { listKey?: string };

/**
 * The listKey is part of the variables' type but isn't declared in the query, so it never becomes
 * an argument of appSales.
 */
export const APP_SALES_HOME_QUERY: Operation<AppSalesHomeQuery, Variables> = gql`
  query AppSalesHome(
    $page: Int!
    $pageSize: Int!
    $unit: String
    $personalized: Boolean
    $activatable: Boolean
    $isFlash: Boolean
    $sortBy: SortingOptions
    $types: [SalesType]
  ) {
    appSales(
      page: $page
      pageSize: $pageSize
      unit: $unit
      personalized: $personalized
      activatable: $activatable
      isFlash: $isFlash
      sortBy: $sortBy
      types: $types
    ) {
      records
      page
      appSales {
        ...AppSaleFragment
      }
    }
  }
  ${APP_SALE_FRAGMENT}
`;

export const useAppSalesHomeQuery = queryHook(APP_SALES_HOME_QUERY);
