/*
 * Loads one order by its id, with its items, payment, schedule, amounts and review. The same
 * document serves both hooks and is also read without them: the recoveries of cancelling and
 * reviewing an order rely on `requestCancelDate`, `reviewed` and `reviewGrade`, so these must stay
 * selected.
 */
import { gql } from '@/client/gql';
import { lazyQueryHook, queryHook, type Operation } from '@/client/operations';
import type { OrderDetailsQuery, OrderDetailsQueryVariables } from '@/api/types.generated';

/**
 * The parts of the total are selected beside `orderTotalValue`. In the purchase test they are
 * 93.15 for the items, plus 1.86 fee, minus 9.32 coupon, plus 7.90 shipping, plus 3.50 for the
 * schedule, which makes 97.09.
 */
export const ORDER_DETAILS_QUERY: Operation<OrderDetailsQuery, OrderDetailsQueryVariables> = gql`
  query OrderDetails($orderId: ID!) {
    order(id: $orderId) {
      id
      orderStatus
      orderCancelable
      requestCancelReason
      requestCancelDate
      reviewed
      reviewGrade
      reviewComment
      store {
        id
        name
        orderReview
      }
      active
      pendingPayment
      rescheduled
      offlinePayment {
        payment
        change
      }
      onlinePayment {
        payment
        redirectUrl
        copyAndPasteLink
        qrcode
        cardBrand
        cardNumber
      }
      scheduledDate
      createdDate
      shippingType
      scheduleCost
      initialScheduledTime
      finalScheduledTime
      deliveryType
      receiverName
      remarks
      orderItems {
        __typename
        id
        quantity
        price
        name
        variantDescription
        acceptSimilar
        orderItemRemarks
        variant
        product {
          id
          stock
          slug
          image
          weighable
          unitOfMeasurement {
            abbreviation
            name
          }
        }
      }
      shippingCost
      valueOfItemsBeforeSeparation
      valuePaymentReservation
      quantityItems
      valueOfItemsAfterSeparation
      orderTotalValue
      receiptDocumentNo
      remarksTotalValue
      alternativeLabel
      hasAlternativeLabel
      rescheduled
      couponDiscount {
        name
        value
        shippingFree
      }
      address
      fee
    }
  }
`;

export const useOrderDetailsQuery = queryHook(ORDER_DETAILS_QUERY);
/**
 * For callers that choose for themselves when to load the order.
 */
export const useOrderDetailsLazyQuery = lazyQueryHook(ORDER_DETAILS_QUERY);
