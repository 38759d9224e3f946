/*
 * Loads one product in full along with its similar products, so a details screen needs a single
 * request. Both levels take their options from the same shared selection.
 */
import { gql } from '@/client/gql';
import { queryHook, type Operation } from '@/client/operations';
import { PRODUCT_OPTION_FIELDS } from '@/api/selections';
import type { ProductDetailsQuery, ProductDetailsQueryVariables } from '@/api/types.generated';

/**
 * The variable is called $ecommerceProductId but feeds the field's id argument. $records limits
 * nothing on the main product; it goes to similarProducts alone. Similar products lack description
 * and department fields, so an entry can't stand in for the full product.
 */
export const PRODUCT_DETAILS_QUERY: Operation<ProductDetailsQuery, ProductDetailsQueryVariables> = gql`
  query ProductDetails($ecommerceProductId: ID!, $records: Int, $storeId: ID) {
    ecommerceProduct(id: $ecommerceProductId, storeId: $storeId) {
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
      description
      department
      departmentId
      departmentSlug
      stock
      limitSaleCart
      expiration
      expirationDate
      ${PRODUCT_OPTION_FIELDS}
      similarProducts(records: $records) {
        id
        name
        slug
        image
        modelId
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

export const useProductDetailsQuery = queryHook(PRODUCT_DETAILS_QUERY);
