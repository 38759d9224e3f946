import { gql } from '@/client/gql';
import { lazyQueryHook, queryHook, type Operation } from '@/client/operations';
import type { EcommerceBannersQuery, EcommerceBannersQueryVariables } from '@/api/types.generated';

export const ECOMMERCE_BANNERS_QUERY: Operation<EcommerceBannersQuery, EcommerceBannersQueryVariables> = gql`
  query EcommerceBanners($storeId: String!) {
    store(id: $storeId) {
      id
      banners {
        id
        name
        device
        type
        position
        positionType
        media {
          type
          path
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

export const useEcommerceBannersQuery = queryHook(ECOMMERCE_BANNERS_QUERY);
export const useEcommerceBannersLazyQuery = lazyQueryHook(ECOMMERCE_BANNERS_QUERY);
