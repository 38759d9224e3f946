/*
 * Looks up by username whether a consumer exists, has a password and can be reached, through a
 * query offered as a plain and a lazy hook.
 */
import { gql } from '@/client/gql';
import { lazyQueryHook, queryHook, type Operation } from '@/client/operations';
import type {
  CheckConsumerHasLoginAndPasswordQuery,
  CheckConsumerHasLoginAndPasswordQueryVariables,
} from '@/api/types.generated';

export const CHECK_CONSUMER_HAS_LOGIN_AND_PASSWORD_QUERY: Operation<
  CheckConsumerHasLoginAndPasswordQuery,
  CheckConsumerHasLoginAndPasswordQueryVariables
> = gql`
  query CheckConsumerHasLoginAndPassword($username: String!) {
    checkConsumerHasLoginAndPassword(username: $username) {
      consumerExists
      consumerHasPassword
      consumerHasEmail
      consumerHasPhone
      hashedConsumerEmail
      hashedConsumerPhone
      isBlocked
    }
  }
`;

/**
 * Both hooks run the same document, so both need `secret`: the variables hold a username and the
 * result describes that person's account.
 */
export const useCheckConsumerHasLoginAndPasswordQuery = queryHook(CHECK_CONSUMER_HAS_LOGIN_AND_PASSWORD_QUERY, {
  secret: true,
});
/**
 * Keep these options equal to those of the hook above.
 */
export const useCheckConsumerHasLoginAndPasswordLazyQuery = lazyQueryHook(CHECK_CONSUMER_HAS_LOGIN_AND_PASSWORD_QUERY, {
  secret: true,
});
