import { randomUUID } from 'node:crypto';

import type { Person } from '../data/people';
import { terms } from '../data/terms';
import type { Domain } from '../domain';
import { ApiError } from '../errors';
import type { State } from '../state';
import type {
  AppTermInput,
  MutationChangePasswordArgs,
  MutationCreateConsumerArgs,
  MutationResendSignUpConfirmationAppArgs,
  MutationUpdateConsumerArgs,
} from '../types.generated';
import { findPerson, startSession } from './account';
import { addressFrom } from './addresses';
import { configurationOf } from './retailer';

function acceptTerms(person: Person, accepted: readonly AppTermInput[] | null = []) {
  for (const { type, version } of accepted ?? [])
    person.lastAcceptedTerms = [...person.lastAcceptedTerms.filter((each) => each.type !== type), { type, version }];
}

/** An e-mail address or tax number can belong to one account only. */
function refuseTaken(state: State, username: string | null | undefined, owner?: Person) {
  const person = username ? findPerson(state, username) : undefined;
  if (person && person !== owner) throw new ApiError(`"${username}" belongs to another user`);
}

function requirePerson(state: State, username: string) {
  const person = findPerson(state, username);
  if (!person) throw new Error(`No person "${username}"`);
  return person;
}

export const profile: Domain = {
  queries: {
    appTerms: () => terms,
  },
  mutations: {
    createConsumer: ({ data, acceptedTerms }: MutationCreateConsumerArgs, { state }) => {
      const { source: _source, addresses, email, ...fields } = data;
      refuseTaken(state, email);
      refuseTaken(state, data.documentNo);
      const person: Person = {
        ...fields,
        id: randomUUID(),
        email: email.trim().toLowerCase(),
        addresses: addresses.map((address) => addressFrom(address)),
        isSuspicious: false,
        isConfirmed: !configurationOf(state)?.consumer_activation_after_sign_up,
        lastAcceptedTerms: [],
      };
      acceptTerms(person, acceptedTerms);
      state.people.push(person);
      return startSession(state, person);
    },
    updateConsumer: ({ data: { email, ...fields }, acceptedTerms }: MutationUpdateConsumerArgs, { state, shopper }) => {
      const person = shopper();
      refuseTaken(state, email, person);
      Object.assign(person, fields, email && { email: email.trim().toLowerCase() });
      acceptTerms(person, acceptedTerms);
      return person;
    },
    /** Sends nothing: the action `confirmSignUp` simulates the tap on the link. */
    resendSignUpConfirmationApp: ({ input }: MutationResendSignUpConfirmationAppArgs, { state }) => {
      const person = state.people.find(({ id }) => id === input.userId);
      const sent = Boolean(input.type === 'SMS' ? person?.phone : person?.email);
      return { sent, errorMessage: sent ? null : 'Não há para onde enviar o link.' };
    },
    changePassword: ({ oldPassword, newPassword }: MutationChangePasswordArgs, { shopper }) => {
      const person = shopper();
      if (person.password !== oldPassword) throw new ApiError('Senha incorreta.', { name: 'PasswordNotMatchError' });
      person.password = newPassword;
      return { message: 'success' };
    },
    createConsumerDeleteRequest: (_, { shopper }) => {
      const person = shopper();
      if (person.isLeaving) throw new ApiError('This user already has a pending delete data request');
      person.isLeaving = true;
      return { message: 'success' };
    },
  },
  actions: {
    /** {username}: the shopper taps the link that confirms the sign-up. */
    confirmSignUp: (state, { username }: { username: string }) => {
      requirePerson(state, username).isConfirmed = true;
    },
    /** {username, patch}: changes a shopper's record. */
    changePerson: (state, { username, patch }: { username: string; patch: Partial<Person> }) =>
      void Object.assign(requirePerson(state, username), patch),
  },
};
