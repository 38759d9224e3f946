/*
 * Loads a store's carousels in one request, through an immediate or a lazy hook over the same
 * document. The product options, combo items and action come from shared selections, so editing
 * one of those changes this query too.
 */
import { gql } from '@/client/gql';
import { lazyQueryHook, queryHook, type Operation } from '@/client/operations';
import { ACTION_FIELDS, COMBO_ITEM_FIELDS, PRODUCT_OPTION_FIELDS } from '@/api/selections';
import type { EcommerceProductCarouselsQuery, EcommerceProductCarouselsQueryVariables } from '@/api/types.generated';

/**
 * One carousel shape holds both a product list and combo data (imageUrl, aggregatePrice,
 * comboItems). Carousels are selected without an id, so name is the only scalar here that can tell
 * them apart.
 */
export const ECOMMERCE_PRODUCT_CAROUSELS_QUERY: Operation<
  EcommerceProductCarouselsQuery,
  EcommerceProductCarouselsQueryVariables
> = gql`
  query EcommerceProductCarousels($storeId: String!) {
    store(id: $storeId) {
      id
      carousels {
        name
        products {
          id
          name
          modelId
          slug
          image
          price
          priceWithDiscount
          quantityDescription
          discount
          initialWeight
          incrementalWeight
          stock
          limitSaleCart
          expiration
          expirationDate
          ${PRODUCT_OPTION_FIELDS}
        }
        imageUrl
        aggregatePrice
        comboItems {
          ${COMBO_ITEM_FIELDS}
        }
        action {
          ${ACTION_FIELDS}
        }
      }
    }
  }
`;

export const useEcommerceProductCarouselsQuery = queryHook(ECOMMERCE_PRODUCT_CAROUSELS_QUERY);
export const useEcommerceProductCarouselsLazyQuery = lazyQueryHook(ECOMMERCE_PRODUCT_CAROUSELS_QUERY);
