/*
 * Reports a click on a target, with the same general and user information as `TrackUser` but with
 * `userClickInfo` in place of a screen name. It too is marked as background work and yields a
 * nullable boolean.
 */
import { gql } from '@/client/gql';
import { mutationHook, type Operation } from '@/client/operations';
import type { TrackUserClickMutation, TrackUserClickMutationVariables } from '@/api/types.generated';

export const TRACK_USER_CLICK_MUTATION: Operation<TrackUserClickMutation, TrackUserClickMutationVariables> = gql`
  mutation TrackUserClick(
    $generalTrackingInfo: GeneralTrackingInfo!
    $userTrackingInfo: UserTrackingInfo!
    $userClickInfo: UserClickInfo!
  ) {
    trackUserClick(
      general_tracking_info: $generalTrackingInfo
      user_tracking_info: $userTrackingInfo
      user_click_info: $userClickInfo
    )
  }
`;

export const useTrackUserClickMutation = mutationHook(TRACK_USER_CLICK_MUTATION, { isBackground: true });
