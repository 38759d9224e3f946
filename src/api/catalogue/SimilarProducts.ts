/*
 * Loads only the similar products of a given product, for callers that don't need the product
 * itself.
 */
import { gql } from '@/client/gql';
import { queryHook, type Operation } from '@/client/operations';
import { PRODUCT_OPTION_FIELDS } from '@/api/selections';
import type { SimilarProductsQuery, SimilarProductsQueryVariables } from '@/api/types.generated';

/**
 * The list sits under ecommerceProduct, so readers must go through that parent to reach it. The
 * product details query selects the same list with modelId added; keep both in mind when changing
 * a field.
 */
export const SIMILAR_PRODUCTS_QUERY: Operation<SimilarProductsQuery, SimilarProductsQueryVariables> = gql`
  query SimilarProducts($ecommerceProductId: ID!, $records: Int, $storeId: ID) {
    ecommerceProduct(id: $ecommerceProductId, storeId: $storeId) {
      similarProducts(records: $records) {
        id
        name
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
    }
  }
`;

export const useSimilarProductsQuery = queryHook(SIMILAR_PRODUCTS_QUERY);
