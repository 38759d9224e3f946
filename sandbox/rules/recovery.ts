import { randomInt, randomUUID } from 'node:crypto';

import type { Recovery } from '../data/people';
import type { Domain } from '../domain';
import { ApiError } from '../errors';
import type { State } from '../state';
import type {
  MutationConfirmPasswordRecoverArgs,
  MutationConfirmSmsPasswordRecoverArgs,
  MutationRequestPasswordRecoverArgs,
  MutationRequestSmsPasswordRecoverArgs,
  MutationValidatePasswordRecoverTokenArgs,
  MutationValidateSmsPasswordRecoverArgs,
} from '../types.generated';
import { createNotFoundError, findPerson } from './account';

const codeLifetime = 10 * 60_000;
const pauseBetweenSms = 60_000;

/** Sends a new code, which replaces the shopper's previous one of the same channel. */
function sendCode(state: State, { id, personId, channel, to }: Pick<Recovery, 'id' | 'personId' | 'channel' | 'to'>) {
  const code = String(randomInt(1_000_000)).padStart(6, '0');
  const sentAt = Date.now();
  state.recoveries = [
    { id, personId, channel, to, code, sentAt, expiresAt: sentAt + codeLifetime },
    ...state.recoveries.filter((each) => each.personId !== personId || each.channel !== channel),
  ];
}

function checkCode({ recoveries }: State, recoveryId: string, code: string) {
  const recovery = recoveries.find(({ id }) => id === recoveryId);
  if (recovery?.code !== code) throw new ApiError('Código incorreto.', { name: 'InvalidPhoneValidationError' });
  if (recovery.expiresAt <= Date.now())
    throw new ApiError('O código expirou.', { name: 'ExpiredPhoneValidationCodeError' });
  return recovery;
}

/** Sets a password. Each code can do this only once. */
function setPassword(state: State, recoveryId: string, code: string, password: string) {
  const recovery = checkCode(state, recoveryId, code);
  state.people.find(({ id }) => id === recovery.personId)!.password = password;
  state.recoveries = state.recoveries.filter((each) => each !== recovery);
  return { message: 'success' };
}

export const recovery: Domain = {
  queries: {
    passwordRecoveryChannels: (_, { state }) => state.recoveryChannels,
  },
  mutations: {
    requestPasswordRecover: (
      { email, documentNo, consumerIdentifier }: MutationRequestPasswordRecoverArgs,
      { state },
    ) => {
      const person = findPerson(state, consumerIdentifier ?? documentNo ?? email ?? '');
      if (!person?.email || (email && email.trim().toLowerCase() !== person.email)) throw createNotFoundError();
      sendCode(state, { id: person.id, personId: person.id, channel: 'EMAIL', to: person.email });
      return { consumerId: person.id, email: person.email };
    },
    requestSmsPasswordRecover: ({ consumerIdentifier, phone }: MutationRequestSmsPasswordRecoverArgs, { state }) => {
      const person = findPerson(state, consumerIdentifier);
      if (!person?.phone || person.phone !== phone) throw createNotFoundError();
      const last = state.recoveries.find((each) => each.personId === person.id && each.channel === 'SMS');
      const wait = last ? last.sentAt + pauseBetweenSms - Date.now() : 0;
      // Too soon for another SMS. The code that was sent stays valid.
      if (last && wait > 0) return { requestId: last.id, messageSent: false, retryAfter: Math.ceil(wait / 1000) };

      const requestId = randomUUID();
      sendCode(state, { id: requestId, personId: person.id, channel: 'SMS', to: person.phone });
      return { requestId, messageSent: true, retryAfter: pauseBetweenSms / 1000 };
    },
    validatePasswordRecoverToken: ({ consumerId, token }: MutationValidatePasswordRecoverTokenArgs, { state }) => ({
      consumerId: checkCode(state, consumerId, token).personId,
    }),
    validateSmsPasswordRecover: ({ requestId, code }: MutationValidateSmsPasswordRecoverArgs, { state }) => {
      checkCode(state, requestId, code);
      return { message: 'success' };
    },
    confirmPasswordRecover: ({ consumerId, token, password }: MutationConfirmPasswordRecoverArgs, { state }) =>
      setPassword(state, consumerId, token, password),
    confirmSmsPasswordRecover: ({ requestId, code, password }: MutationConfirmSmsPasswordRecoverArgs, { state }) =>
      setPassword(state, requestId, code, password),
  },
  actions: {
    /** Returns the unused password recovery codes that were sent by e-mail and SMS, newest first. */
    readCodes: ({ recoveries }) => recoveries.map(({ channel, to, code }) => ({ channel, to, code })),
    expireCodes: ({ recoveries }) => {
      for (const each of recoveries) each.expiresAt = 0;
    },
    /** {sms?, email?}: turns a recovery channel on or off for everybody. */
    setRecoveryChannels: ({ recoveryChannels }, { sms, email }: { sms?: boolean; email?: boolean }) =>
      Object.assign(recoveryChannels, sms !== undefined && { sms }, email !== undefined && { email }),
  },
};
