/*
 * Fetches sales with many optional filters, from search and department to campaign and highlighted
 * offer. One query backs three hooks: a plain one, one that pages by number and one that pages by
 * cursor, so a change to its variables or fields reaches all three.
 */
import { gql } from '@/client/gql';
import { cursorPaginatedQueryHook, paginatedQueryHook, queryHook, type Operation } from '@/client/operations';
import type { AppSalesQuery, AppSalesQueryVariables } from '@/api/types.generated';
import { APP_SALE_FRAGMENT } from './AppSaleFragment';

/**
 * Only page and pageSize are required, and they stay so when a cursor is given. The favorited
 * variable goes to the argument isFavorited, the one filter whose two names differ.
 */
export const APP_SALES_QUERY: Operation<AppSalesQuery, AppSalesQueryVariables> = gql`
  query AppSales(
    $page: Int!
    $pageSize: Int!
    $unit: String
    $personalized: Boolean
    $activatable: Boolean
    $favorited: Boolean
    $isFlash: Boolean
    $types: [SalesType]
    $sortBy: SortingOptions
    $search: String
    $departmentId: ID
    $categoryId: ID
    $offersScheduleId: ID
    $relatedOffersScheduleId: ID
    $campaignId: ID
    $relatedCampaignId: ID
    $omniCampaignId: ID
    $relatedOmniCampaignId: ID
    $highlightedOfferId: ID
    $relatedHighlightedOfferId: ID
    $cursor: ID
  ) {
    appSales(
      page: $page
      pageSize: $pageSize
      unit: $unit
      personalized: $personalized
      activatable: $activatable
      isFavorited: $favorited
      isFlash: $isFlash
      types: $types
      sortBy: $sortBy
      search: $search
      departmentId: $departmentId
      categoryId: $categoryId
      offersScheduleId: $offersScheduleId
      relatedOffersScheduleId: $relatedOffersScheduleId
      campaignId: $campaignId
      relatedCampaignId: $relatedCampaignId
      omniCampaignId: $omniCampaignId
      relatedOmniCampaignId: $relatedOmniCampaignId
      highlightedOfferId: $highlightedOfferId
      relatedHighlightedOfferId: $relatedHighlightedOfferId
      cursor: $cursor
    ) {
      records
      page
      nextCursor
      appSales {
        ...AppSaleFragment
      }
    }
  }
  ${APP_SALE_FRAGMENT}
`;

export const useAppSalesQuery = queryHook(APP_SALES_QUERY);
export const usePaginatedSalesQuery = paginatedQueryHook(APP_SALES_QUERY);
/**
 * Needs nextCursor in the selection and cursor among the arguments, since one page's nextCursor
 * leads to the next.
 */
export const useCursorPaginatedSalesQuery = cursorPaginatedQueryHook(APP_SALES_QUERY);
