import { gql } from '@/client/gql';
import { mutationHook, type Operation } from '@/client/operations';
import type { ChangePasswordMutation, ChangePasswordMutationVariables } from '@/api/types.generated';

export const CHANGE_PASSWORD_MUTATION: Operation<ChangePasswordMutation, ChangePasswordMutationVariables> = gql`
  mutation ChangePassword($oldPassword: String!, $newPassword: String!) {
    changePassword(oldPassword: $oldPassword, newPassword: $newPassword) {
      message
    }
  }
`;

export const useChangePasswordMutation = mutationHook(CHANGE_PASSWORD_MUTATION, { secret: true });
