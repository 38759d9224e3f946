/*
 * Loads a user's orders page by page, with enough of each order for a list: status, schedule,
 * total, payment and items. One document feeds three hooks, so a change to its fields reaches all
 * of them.
 */
import { gql } from '@/client/gql';
import { lazyQueryHook, paginatedQueryHook, queryHook, type Operation } from '@/client/operations';
import type { OrdersQuery, OrdersQueryVariables } from '@/api/types.generated';

/**
 * The answer tells its position with `page` and `pages`, whereas the raffle product lists give
 * `page` and `records`. What handles the paging has to know which of the two it gets.
 */
export const ORDERS_QUERY: Operation<OrdersQuery, OrdersQueryVariables> = gql`
  query Orders($page: Int!, $pageSize: Int!) {
    orders(page: $page, pageSize: $pageSize) {
      page
      pages
      results {
        id
        active
        quantityItems
        initialScheduledTime
        finalScheduledTime
        scheduledDate
        orderTotalValue
        orderStatus
        orderCancelable
        requestCancelDate
        deliveryType
        createdDate
        pendingPayment
        onlinePayment {
          cardBrand
          cardNumber
          copyAndPasteLink
          payment
          qrcode
          redirectUrl
        }
        orderItems {
          quantity
          acceptSimilar
          id
          price
          name
          variantDescription
          product {
            unitOfMeasurement {
              abbreviation
              name
            }
          }
        }
      }
    }
  }
`;

export const useOrdersQuery = queryHook(ORDERS_QUERY);
export const useOrdersPaginatedQuery = paginatedQueryHook(ORDERS_QUERY);
export const useOrdersLazyQuery = lazyQueryHook(ORDERS_QUERY);
