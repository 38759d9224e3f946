/*
 * Changes the password of the logged-in consumer and, if the response is lost, finds out by a
 * login whether the change was made.
 */
import { ME_QUERY } from '@/api/consumer/Me';
import { acceptsPassword, passwordSet } from '@/api/consumer/tryLogin';
import { cacheAccess } from '@/client/cache';
import { gql } from '@/client/gql';
import { mutationHook, neverRefused, type Operation } from '@/client/operations';
import type { ChangePasswordMutation, ChangePasswordMutationVariables } from '@/api/types.generated';

export const CHANGE_PASSWORD_MUTATION: Operation<ChangePasswordMutation, ChangePasswordMutationVariables> = gql`
  mutation ChangePassword($oldPassword: String!, $newPassword: String!) {
    changePassword(oldPassword: $oldPassword, newPassword: $newPassword) {
      message
    }
  }
`;

export const useChangePasswordMutation = mutationHook(CHANGE_PASSWORD_MUTATION, {
  secret: true,
  refusal: neverRefused,
  // Reads the login name from the cached `Me` result before it returns the check; the check itself
  // then needs only the new password.
  recovery: ({ newPassword }, client) => {
    // With no cached consumer, both names are undefined. Below, `||` also skips an empty email, so
    // the document number takes over.
    const { email, documentNo } = cacheAccess.readQuery(ME_QUERY)?.me ?? {};
    return async () =>
      (await acceptsPassword(client, email || documentNo || '', newPassword))
        ? { changePassword: passwordSet }
        : undefined;
  },
});
