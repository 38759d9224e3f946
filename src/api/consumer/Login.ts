/*
 * Logs in with a username and password and returns the session. `tryLogin` sends the same document
 * directly through the client, without `push`, so that variable has to stay nullable.
 */
import { gql } from '@/client/gql';
import { mutationHook, type Operation } from '@/client/operations';
import { SESSION_FIELDS } from '@/api/selections';
import type { LoginMutation, LoginMutationVariables } from '@/api/types.generated';

export const LOGIN_MUTATION: Operation<LoginMutation, LoginMutationVariables> = gql`
  mutation Login($username: String!, $password: String!, $push: Push) {
    login(username: $username, password: $password, push: $push) {
      ${SESSION_FIELDS}
    }
  }
`;

export const useLoginMutation = mutationHook(LOGIN_MUTATION, { secret: true, isPreLogin: true });
