import { gql } from '@/client/gql';
import { mutationHook, type Operation } from '@/client/operations';
import { unlessSaid } from '@/api/refusal';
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
  refusal: ({ markAllPushMessagesAsRead: answer }) => unlessSaid('marked', answer?.message),
  isBackground: true,
});
