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

/** By e-mail address, or by the digits of the CPF or CNPJ. */
export const findPerson = ({ people }: State, username: string) => {
  const name = username.trim().toLowerCase();
  const digits = name.replace(/[\s./-]/g, '');
  return people.find(({ email, documentNo }) => email === name || documentNo === digits);
};

export const notFound = () => new ApiError('Consumer not found', { name: 'ConsumerNotFoundError' });

/** "an*@example.com": enough for its owner to know it. */
const maskedEmail = (email: string) => email.replace(/^(..?)[^@]*/, '$1***');
const maskedPhone = (phone: string) => `(${phone.slice(0, 2)}) *****-${phone.slice(-4)}`;

/** Logs somebody in: also after a sign-up, or with another identity. */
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
      if (!person) throw notFound();
      if (person.password === null || person.password !== password)
        throw new ApiError('Senha incorreta.', { name: 'InvalidPasswordError' });
      return startSession(state, person);
    },
    /** In place of Google's token it takes the account's e-mail address. */
    loginWithGoogle: ({ token }: MutationLoginWithGoogleArgs, { state }) => {
      const person = state.people.find(({ email }) => email === token);
      if (!person) throw notFound();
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
      // An access token that has expired is refused here as anywhere; without one the refresh token will do.
      shopperOrNull();
      state.sessions = state.sessions.filter((session) => session.refreshToken !== refreshToken);
      return { message: 'success' };
    },
  },
  actions: {
    /** Every access token expires now; the refresh tokens stay good. */
    expireTokens: ({ sessions }) => {
      for (const session of sessions) session.expiresAt = 0;
    },
    /** {seconds}: how long access tokens last from the next login or refresh on. */
    setTokenLifetime: (state, { seconds }: { seconds: number }) => {
      state.tokenLifetime = seconds * 1000;
    },
    /** Every session ends: access tokens count as expired and refresh tokens are refused. */
    endSessions: (state) => {
      state.sessions = [];
    },
  },
};
