/*
 * Loads the online and offline payment methods of a store's cart in one request, through an
 * immediate or a lazy hook.
 */
import { gql } from '@/client/gql';
import { lazyQueryHook, queryHook, type Operation } from '@/client/operations';
import type { AllPaymentMethodsQuery, AllPaymentMethodsQueryVariables } from '@/api/types.generated';

/**
 * The two groups stay separate because their shapes differ: saved cards and installments exist
 * only on the online side, while message and acceptChange exist only on the offline side.
 */
export const ALL_PAYMENT_METHODS_QUERY: Operation<AllPaymentMethodsQuery, AllPaymentMethodsQueryVariables> = gql`
  query AllPaymentMethods($storeId: ID!) {
    cartOnlinePaymentMethods(storeId: $storeId) {
      paymentMethods {
        id
        installments
        name
        paymentBeforeOrder
        saveCardEnabled
      }
      savedCards {
        id
        brand
        expirationDate
        cardNumber
        image
      }
    }
    cartOfflinePaymentMethods(storeId: $storeId) {
      paymentMethods {
        id
        name
        image
        message
        acceptChange
      }
    }
  }
`;

export const useAllPaymentMethodsQuery = queryHook(ALL_PAYMENT_METHODS_QUERY);
export const useAllPaymentMethodsLazyQuery = lazyQueryHook(ALL_PAYMENT_METHODS_QUERY);
