import { gql } from '@/client/gql';
import { lazyQueryHook, queryHook, type Operation } from '@/client/operations';
import type { EcommerceProductCarouselsQuery, EcommerceProductCarouselsQueryVariables } from '@/api/types.generated';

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
        imageUrl
        aggregatePrice
        comboItems {
          id
          comboItemId
          code
          price
          wholesale {
            price
            minimunQuantity
          }
          priceWithDiscount
          saleExpirationDate
          weighable
          saleExpiration
          limitSaleCart
          discount
          expirationDate
          expiration
          name
          slug
          unitOfMeasurement {
            name
            abbreviation
          }
          modelId
          storeId
          departmentId
          departmentSlug
          department
          brand
          description
          quantityDescription
          image
          nutritionFacts
          takeAwayOnly
          medicalPackageInsert
          medicalPrescription
          activeIngredient
          initialWeight
          incrementalWeight
          stock
          variants {
            id
            name
            percentage
            default
          }
          clubSale {
            minimunQuantity
            maximunQuantity
            discount
            price
            priceWithDiscount
            endDate
          }
          priorityQuantity
          priorityVariant {
            id
            name
            percentage
            default
          }
        }
        action {
          __typename
          ... on ActionViewDepartment {
            departmentId
            slug
            brandIds
            search
            sortBy
            minimumPrice
            maximumPrice
          }
          ... on ActionExternalLink {
            to
          }
          ... on ActionInternalPage {
            to
          }
          ... on ActionViewProduct {
            productId
            slug
          }
          ... on ActionViewCombo {
            comboId
            slug
          }
          ... on ActionSearch {
            brandIds
            search
            sortBy
            minimumPrice
            maximumPrice
          }
          ... on ActionViewSales {
            offersScheduleId
          }
          ... on ActionViewFlyer {
            flyerId
          }
          ... on ActionViewFetchCustomUrl {
            type
          }
          ... on ActionViewCampaignSales {
            campaignId
          }
          ... on ActionViewOmniCampaignSales {
            omniCampaignId
          }
          ... on ActionViewFetchExternalUrl {
            to
          }
          ... on ActionViewOrder {
            orderId
          }
        }
      }
    }
  }
`;

export const useEcommerceProductCarouselsQuery = queryHook(ECOMMERCE_PRODUCT_CAROUSELS_QUERY);
export const useEcommerceProductCarouselsLazyQuery = lazyQueryHook(ECOMMERCE_PRODUCT_CAROUSELS_QUERY);
