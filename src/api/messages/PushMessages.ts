/*
 * Fetches the push messages between two dates, with their read state and the action attached to
 * each. The same query backs an ordinary hook and a lazy one.
 */
import { gql } from '@/client/gql';
import { lazyQueryHook, queryHook, type Operation } from '@/client/operations';
import { ACTION_FIELDS } from '@/api/selections';
import type { PushMessagesQuery, PushMessagesQueryVariables } from '@/api/types.generated';

/**
 * The messages sit one level down, at pushMessages.pushMessages in the result.
 */
export const PUSH_MESSAGES_QUERY: Operation<PushMessagesQuery, PushMessagesQueryVariables> = gql`
  query PushMessages($initialDate: String!, $finalDate: String!) {
    pushMessages(initialDate: $initialDate, finalDate: $finalDate) {
      __typename
      pushMessages {
        id
        title
        body
        read
        createdAt
        appAction {
          ${ACTION_FIELDS}
        }
      }
    }
  }
`;

export const usePushMessagesQuery = queryHook(PUSH_MESSAGES_QUERY);
export const usePushMessagesLazyQuery = lazyQueryHook(PUSH_MESSAGES_QUERY);
