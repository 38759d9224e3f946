/*
 * Creates a consumer and returns a session with it, so that sign-up also logs in. If the response
 * is lost, a login with the same details recovers that session.
 */
import { gql } from '@/client/gql';
import { mutationHook, type Operation } from '@/client/operations';
import { tryLogin } from '@/api/consumer/tryLogin';
import { SAVED_CONSUMER_FIELDS } from '@/api/selections';
import type { CreateUserMutation, CreateUserMutationVariables } from '@/api/types.generated';

export const CREATE_USER_MUTATION: Operation<CreateUserMutation, CreateUserMutationVariables> = gql`
  mutation CreateUser($data: CreateConsumerInput!, $acceptedTerms: [AppTermInput!]) {
    createConsumer(data: $data, acceptedTerms: $acceptedTerms) {
      accessToken
      refreshToken {
        token
      }
      consumer {
        ${SAVED_CONSUMER_FIELDS}
      }
    }
  }
`;

export const useCreateUserMutation = mutationHook(CREATE_USER_MUTATION, {
  secret: true,
  isPreLogin: true,
  // Unlike `acceptsPassword`, this keeps the session open, because the session is the result that
  // the caller needs.
  recovery:
    ({ data: { documentNo, password } }, client) =>
    async () => {
      // Undefined if the login fails, which the `&&` below passes on; rejects if this response is
      // lost too.
      const session = await tryLogin(client, documentNo, password);
      // Cast, because a login doesn't select the names of the addresses' states.
      return session && { createConsumer: session as CreateUserMutation['createConsumer'] };
    },
});
