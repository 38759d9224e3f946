import { gql } from '@/client/gql';
import { queryHook, type Operation } from '@/client/operations';
import type { HomeNotificationsQuery, HomeNotificationsQueryVariables } from '@/api/types.generated';

export const HOME_NOTIFICATIONS_QUERY: Operation<HomeNotificationsQuery, HomeNotificationsQueryVariables> = gql`
  query HomeNotifications($type: HomeNotificationType, $storeId: ID) {
    homeNotifications(type: $type, storeId: $storeId) {
      storeId
      ecommerceId
      storeEcommerceId
      image
      initialDate
      finalDate
      active
      type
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
`;

export const useHomeNotificationsQuery = queryHook(HOME_NOTIFICATIONS_QUERY);
