/*
 * Serves an inbox of push messages from the shared state, where a message is meant for one person
 * or, if its personId is null, for everybody. All readers share one record of a message, so it
 * stores the ids of those who have read it, and each query turns them into a flag for the current
 * reader.
 */
import { randomUUID } from 'node:crypto';

import type { MessageRecord } from '../data/messages';
import { dayAt } from '../dates';
import type { Context, Domain } from '../domain';
import type { ActionLink, QueryPushMessagesArgs } from '../types.generated';

const inbox = ({ state, shopperOrNull }: Context) => {
  // Readers who aren't logged in share one fallback id, and thus also what they have read.
  const readerId = shopperOrNull()?.id ?? '';
  return { readerId, messages: state.messages.filter(({ personId }) => personId === null || personId === readerId) };
};

export const messages: Domain = {
  queries: {
    pushMessages: ({ initialDate, finalDate }: QueryPushMessagesArgs, context) => {
      // Sorting accepts the two dates in either order.
      const [from, to] = [initialDate, finalDate].sort();
      const { readerId, messages } = inbox(context);
      // Only the date part is compared, so both end days count in full: a message from 23:50 on
      // the last day is included.
      return {
        pushMessages: messages
          .filter(({ createdAt }) => createdAt.slice(0, 10) >= from! && createdAt.slice(0, 10) <= to!)
          .sort((a, b) => b.createdAt.localeCompare(a.createdAt))
          .map((message) => ({ ...message, read: message.readBy.includes(readerId) })),
      };
    },
  },
  mutations: {
    markAllPushMessagesAsRead: (_, context) => {
      const { readerId, messages } = inbox(context);
      // The check keeps each reader in the list only once, however often this is called.
      for (const { readBy } of messages) if (!readBy.includes(readerId)) readBy.push(readerId);
      return { message: 'marked' };
    },
    addUserPushToken: () => ({ message: 'success' }),
  },
  actions: {
    /** {title, body, appAction?, personId?}: a message arrives in the inbox, for everybody unless a person is named. */
    sendMessage: (state, input: { title: string; body: string; appAction?: ActionLink; personId?: string }) => {
      // Takes the time in São Paulo, whatever the time zone of the machine. The h23 cycle writes
      // midnight as 00 and not 24, and the first five characters of 14:05:09 are 14:05.
      const time = new Date().toLocaleTimeString('pt-BR', { timeZone: 'America/Sao_Paulo', hourCycle: 'h23' });
      const message: MessageRecord = {
        id: randomUUID(),
        createdAt: dayAt(0, time.slice(0, 5)),
        title: input.title,
        body: input.body,
        appAction: input.appAction ?? null,
        personId: input.personId ?? null,
        readBy: [],
      };
      state.messages.push(message);
      return message;
    },
  },
};
