import { randomUUID } from 'node:crypto';

import type { Person, Session } from '../data/people';
import type { Domain } from '../domain';
import { ApiError } from '../errors';
import type { State } from '../state';
import type {
  MutationLoginArgs,
  MutationLoginWithGoogleArgs,
  MutationLogoutArgs,
  MutationRefreshAccessTokenArgs,
  QueryCheckConsumerHasLoginAndPasswordArgs,
} from '../types.generated';

const refreshTokenLifetime = 30 * 24 * 3600;

const newTokens = ({ tokenLifetime }: State) => ({
  accessToken: randomUUID(),
  refreshToken: randomUUID(),
  expiresAt: Date.now() + tokenLifetime,
});

const tokensOf = ({ accessToken, refreshToken }: Session) => ({
  accessToken,
  refreshToken: { token: refreshToken, expiresIn: refreshTokenLifetime },
});

/** Finds a person by e-mail address, CPF or CNPJ. Tax numbers may contain punctuation. */
export const findPerson = ({ people }: State, username: string) => {
  const identifier = username.trim().toLowerCase();
  const digits = identifier.replace(/[\s./-]/g, '');
  return people.find(({ email, documentNo }) => email === identifier || documentNo === digits);
};

export const createNotFoundError = () => new ApiError('Consumer not found', { name: 'ConsumerNotFoundError' });

/** Returns an address such as "an***@example.com", which its owner still recognises. */
const maskedEmail = (email: string) => email.replace(/^(..?)[^@]*/, '$1***');
const maskedPhone = (phone: string) => `(${phone.slice(0, 2)}) *****-${phone.slice(-4)}`;

/** Logs a shopper in, also after a sign-up or with a Google account. */
export function startSession(state: State, person: Person) {
  if (person.isBlocked) throw new ApiError('Usuário bloqueado.');
  const session: Session = { personId: person.id, ...newTokens(state) };
  state.sessions.push(session);
  return { ...tokensOf(session), consumer: person };
}

export const account: Domain = {
  queries: {
    me: (_, { shopper }) => shopper(),
    checkConsumerHasLoginAndPassword: ({ username }: QueryCheckConsumerHasLoginAndPasswordArgs, { state }) => {
      const person = findPerson(state, username);
      const { email, phone } = person ?? {};
      return {
        consumerExists: Boolean(person),
        consumerHasPassword: Boolean(person?.password),
        consumerHasEmail: Boolean(email),
        consumerHasPhone: Boolean(phone),
        hashedConsumerEmail: email ? maskedEmail(email) : null,
        hashedConsumerPhone: phone ? maskedPhone(phone) : null,
        isBlocked: Boolean(person?.isBlocked),
      };
    },
  },
  mutations: {
    login: ({ username, password }: MutationLoginArgs, { state }) => {
      const person = findPerson(state, username);
      if (!person) throw createNotFoundError();
      if (person.password === null || person.password !== password)
        throw new ApiError('Senha incorreta.', { name: 'InvalidPasswordError' });
      return startSession(state, person);
    },
    /** Takes the account's e-mail address instead of Google's token. */
    loginWithGoogle: ({ token }: MutationLoginWithGoogleArgs, { state }) => {
      const person = state.people.find(({ email }) => email === token);
      if (!person) throw createNotFoundError();
      return startSession(state, person);
    },
    refreshAccessToken: ({ refreshToken }: MutationRefreshAccessTokenArgs, { state }) => {
      // An app that never got a refresh token sends its access token, expired or not.
      const session = state.sessions.find((each) => [each.refreshToken, each.accessToken].includes(refreshToken));
      if (!refreshToken || !session) throw new ApiError('Entre novamente.', { name: 'InvalidRefreshTokenError' });
      Object.assign(session, newTokens(state));
      return tokensOf(session);
    },
    logout: ({ refreshToken }: MutationLogoutArgs, { state, shopperOrNull }) => {
      // An expired access token is refused here too. Without an access token, the refresh token is enough.
      shopperOrNull();
      state.sessions = state.sessions.filter((session) => session.refreshToken !== refreshToken);
      return { message: 'success' };
    },
  },
  actions: {
    /** Every access token expires now; the refresh tokens stay valid. */
    expireTokens: ({ sessions }) => {
      for (const session of sessions) session.expiresAt = 0;
    },
    /** {seconds}: the lifetime of access tokens that are issued from now on. */
    setTokenLifetime: (state, { seconds }: { seconds: number }) => {
      state.tokenLifetime = seconds * 1000;
    },
    /** Every session ends: access tokens count as expired and refresh tokens are refused. */
    endSessions: (state) => {
      state.sessions = [];
    },
  },
};
