/*
 * Fetches the banners of a unit, each with its image and the action attached to it. ACTION_FIELDS
 * is pasted into the action selection as text.
 */
import { gql } from '@/client/gql';
import { queryHook, type Operation } from '@/client/operations';
import { ACTION_FIELDS } from '@/api/selections';
import type { ClubBannersQuery, ClubBannersQueryVariables } from '@/api/types.generated';

export const CLUB_BANNERS_QUERY: Operation<ClubBannersQuery, ClubBannersQueryVariables> = gql`
  query ClubBanners($unit: String) {
    appBanners(unit: $unit) {
      _id
      image_url
      action {
        ${ACTION_FIELDS}
      }
    }
  }
`;

export const useClubBannersQuery = queryHook(CLUB_BANNERS_QUERY);
