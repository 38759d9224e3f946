/*
 * Loads a page of a store's products, narrowed by optional filters, with the record count and the
 * brand and price metadata. The immediate, lazy and paginated hooks share one document, so a
 * changed selection reaches all three.
 */
import { gql } from '@/client/gql';
import { lazyQueryHook, paginatedQueryHook, queryHook, type Operation } from '@/client/operations';
import { PRODUCT_OPTION_FIELDS } from '@/api/selections';
import type { ProductsListQuery, ProductsListQueryVariables } from '@/api/types.generated';

/** Two open searches may find the same products: with a `listKey` each, their lists grow independently. */
type Variables = ProductsListQueryVariables & { listKey?: string };

/**
 * listKey exists only in the TypeScript variables: the operation neither declares it nor passes it
 * to ecommerceProducts. Page, page size and store are required, while each filter may be omitted.
 * The page number is selected in the result too, so a response tells which page it holds.
 */
export const PRODUCTS_LIST_QUERY: Operation<ProductsListQuery, Variables> = gql`
  query ProductsList(
    $page: Int!
    $pageSize: Int!
    $storeId: String!
    $departmentId: String
    $brandIds: [String!]
    $search: String
    $sortBy: ProductSortByType
    $price: ProductPriceRangeInput
    $slugPage: String
  ) {
    ecommerceProducts(
      page: $page
      pageSize: $pageSize
      storeId: $storeId
      departmentId: $departmentId
      search: $search
      sortBy: $sortBy
      brandIds: $brandIds
      price: $price
      slugPage: $slugPage
    ) {
      page
      products {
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
        modelId
        expirationDate
        ${PRODUCT_OPTION_FIELDS}
      }
      records
      meta {
        brands {
          id
          name
        }
        price {
          minimumPrice
          maximumPrice
        }
      }
    }
  }
`;

export const useProductsListQuery = queryHook(PRODUCTS_LIST_QUERY);
export const useProductsListLazyQuery = lazyQueryHook(PRODUCTS_LIST_QUERY);
export const useProductsListPaginatedQuery = paginatedQueryHook(PRODUCTS_LIST_QUERY);
