/*
 * Marks all push messages as read in one background mutation that takes no variables. The word
 * 'marked' is what tells success from a refusal.
 */
import { gql } from '@/client/gql';
import { mutationHook, refusedUnless, type Operation } from '@/client/operations';
import type {
  MarkAllPushMessagesAsReadMutation,
  MarkAllPushMessagesAsReadMutationVariables,
} from '@/api/types.generated';

export const MARK_ALL_PUSH_MESSAGES_AS_READ_MUTATION: Operation<
  MarkAllPushMessagesAsReadMutation,
  MarkAllPushMessagesAsReadMutationVariables
> = gql`
  mutation MarkAllPushMessagesAsRead {
    markAllPushMessagesAsRead {
      message
    }
  }
`;

export const useMarkAllPushMessagesAsReadMutation = mutationHook(MARK_ALL_PUSH_MESSAGES_AS_READ_MUTATION, {
  refusal: refusedUnless('marked'),
  isBackground: true,
});
