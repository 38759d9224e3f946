/*
 * Fetches the banners for an offer schedule in a unit. It reads the same appBanners field as
 * CLUB_BANNERS_QUERY, but filters by schedule and leaves out the action.
 */
import { gql } from '@/client/gql';
import { queryHook, type Operation } from '@/client/operations';
import type { OfferScheduleBannerQuery, OfferScheduleBannerQueryVariables } from '@/api/types.generated';

export const OFFER_SCHEDULE_BANNER_QUERY: Operation<OfferScheduleBannerQuery, OfferScheduleBannerQueryVariables> = gql`
  query OfferScheduleBanner($unit: String, $offersScheduleId: String) {
    appBanners(unit: $unit, offersScheduleId: $offersScheduleId) {
      _id
      image_url
    }
  }
`;

export const useOfferScheduleBannerQuery = queryHook(OFFER_SCHEDULE_BANNER_QUERY);
