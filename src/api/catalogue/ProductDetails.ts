import { gql } from '@/client/gql';
import { queryHook, type Operation } from '@/client/operations';
import type { ProductDetailsQuery, ProductDetailsQueryVariables } from '@/api/types.generated';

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
      wholesale {
        price
        minimunQuantity
      }
      clubSale {
        minimunQuantity
        maximunQuantity
        discount
        price
        priceWithDiscount
        endDate
      }
      unitOfMeasurement {
        name
        abbreviation
      }
      variants {
        name
        percentage
        default
        id
      }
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
        wholesale {
          price
          minimunQuantity
        }
        clubSale {
          minimunQuantity
          maximunQuantity
          discount
          price
          priceWithDiscount
          endDate
        }
        unitOfMeasurement {
          name
          abbreviation
        }
        variants {
          name
          percentage
          default
          id
        }
      }
    }
  }
`;

export const useProductDetailsQuery = queryHook(PRODUCT_DETAILS_QUERY);
