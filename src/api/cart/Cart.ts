/*
 * Reads the whole cart of one store: payment and delivery choices, totals, items and the changes
 * made to them. Other operations depend on this document as well. Applying a coupon reads the
 * coupon fields from it to recover, and the check for gained products compares product ids and
 * quantities, so these selections have to stay.
 */
import { gql } from '@/client/gql';
import { lazyQueryHook, queryHook, type Operation } from '@/client/operations';
import { PRODUCT_OPTION_FIELDS } from '@/api/selections';
import type { CartQuery, CartQueryVariables } from '@/api/types.generated';

/**
 * `id` is an alias of `consumerId`, so Apollo's default cache key names a cart by its shopper and
 * not by its store. The item fields are the ones that `AddOrUpdateCartItem` gets back; a field
 * added to one belongs in the other too.
 */
export const CART_QUERY: Operation<CartQuery, CartQueryVariables> = gql`
  query Cart($storeId: ID!) {
    cart(storeId: $storeId) {
      id: consumerId
      uponDeliveryPaymentMethod
      scheduledDate
      initialScheduledTime
      finalScheduledTime
      onlinePaymentMethod
      uponDeliveryPaymentMethod
      deliveryType
      paymentType
      receiverName
      onlinePaymentMethod
      cardBrand
      changeFor
      remarks
      consumerId
      storeId
      shippingType
      updatedAt
      cartTotalValue
      valueOfNonExistentProducts
      shippingCost
      deliveryFee
      pickUpFee
      couponDiscountValue
      couponPercentage
      coupon
      freeShippingCoupon
      checkOutTotalValue
      checkOutTotalValueWithShipping
      subTotal
      ecommerceFee
      ecommerceFeeValue
      valuePaymentReservation
      quantityOfItems
      cartItems {
        __typename
        id
        quantity
        price
        discount
        acceptSimilar
        remarks
        variant {
          id
          percentage
          name
          default
        }
        product {
          id
          name
          modelId
          slug
          image
          price
          priceWithDiscount
          discount
          quantityDescription
          initialWeight
          incrementalWeight
          stock
          limitSaleCart
          ${PRODUCT_OPTION_FIELDS}
        }
      }
      deliveryAddress {
        addressType
        cityId
        complement
        id
        neighborhood
        number
        postalCode
        street
      }
      minimumCouponValue
      changedCartItems {
        __typename
        ... on RemovedCartItemChange {
          product {
            name
          }
        }
        ... on UpdatedCartItemChange {
          product {
            name
          }
          updates {
            __typename
            ... on PriceCartItemUpdate {
              fromPrice
              toPrice
            }
            ... on QuantityCartItemUpdate {
              fromQuantity
              toQuantity
            }
          }
        }
      }
    }
  }
`;

/**
 * `cartGain` finds the cart on display by comparing each active query with this very `CART_QUERY`
 * object, so a screen that used its own copy of the document would go unnoticed.
 */
export const useCartQuery = queryHook(CART_QUERY);
export const useCartLazyQuery = lazyQueryHook(CART_QUERY);
