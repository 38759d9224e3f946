/*
 * Reports a screen together with the user's activity. The document maps camelCase variables to
 * snake_case arguments, and the result is a bare nullable boolean. The hook is marked as
 * background work.
 */
import { gql } from '@/client/gql';
import { mutationHook, type Operation } from '@/client/operations';
import type { TrackUserMutation, TrackUserMutationVariables } from '@/api/types.generated';

export const TRACK_USER_MUTATION: Operation<TrackUserMutation, TrackUserMutationVariables> = gql`
  mutation TrackUser(
    $generalTrackingInfo: GeneralTrackingInfo!
    $userTrackingInfo: UserTrackingInfo!
    $screen: String!
  ) {
    trackUser(general_tracking_info: $generalTrackingInfo, user_tracking_info: $userTrackingInfo, screen: $screen)
  }
`;

export const useTrackUserMutation = mutationHook(TRACK_USER_MUTATION, { isBackground: true });
