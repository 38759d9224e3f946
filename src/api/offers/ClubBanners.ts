import { gql } from '@/client/gql';
import { queryHook, type Operation } from '@/client/operations';
import type { ClubBannersQuery, ClubBannersQueryVariables } from '@/api/types.generated';

export const CLUB_BANNERS_QUERY: Operation<ClubBannersQuery, ClubBannersQueryVariables> = gql`
  query ClubBanners($unit: String) {
    appBanners(unit: $unit) {
      _id
      image_url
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

export const useClubBannersQuery = queryHook(CLUB_BANNERS_QUERY);
