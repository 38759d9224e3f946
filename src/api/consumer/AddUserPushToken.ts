/*
 * Registers a push token for the user through a mutation hook.
 */
import { gql } from '@/client/gql';
import { mutationHook, neverRefused, type Operation } from '@/client/operations';
import type { AddUserPushTokenMutation, AddUserPushTokenMutationVariables } from '@/api/types.generated';

/**
 * `oldPushToken` is nullable, so a first registration can leave it out.
 */
export const ADD_USER_PUSH_TOKEN_MUTATION: Operation<AddUserPushTokenMutation, AddUserPushTokenMutationVariables> = gql`
  mutation AddUserPushToken($pushToken: String!, $oldPushToken: String) {
    addUserPushToken(pushToken: $pushToken, oldPushToken: $oldPushToken) {
      message
    }
  }
`;

/**
 * Declared idempotent, which holds only as long as repeating the call with the same tokens changes
 * nothing further.
 */
export const useAddUserPushTokenMutation = mutationHook(ADD_USER_PUSH_TOKEN_MUTATION, {
  idempotent: true,
  isBackground: true,
  refusal: neverRefused,
});
