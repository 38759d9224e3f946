import type { Data } from '../domain';
import type { Consumer, ConsumerAddress } from '../types.generated';
import { lookUpPostalCode, pointOf } from './postalCodes';
import { accepted } from './terms';

/** Everybody's password. */
export const password = 'sandbox123';

type Address = Data<ConsumerAddress> & { id: string };

export type Person = Omit<Data<Consumer>, 'addresses'> & {
  id: string;
  name: string;
  documentNo: string;
  lastAcceptedTerms: NonNullable<Consumer['lastAcceptedTerms']>;
  addresses: Address[];
  /** Null: the shopper has none yet and sets one through password recovery. */
  password: string | null;
  isBlocked?: boolean;
  /** The shopper has asked for the account to be deleted. */
  isLeaving?: boolean;
};

const address = (id: string, postalCode: string, number: number, overrides: Data<ConsumerAddress> = {}): Address => {
  const place = { ...lookUpPostalCode(postalCode), number: String(number) };
  return { id, type: 'HOME', complement: '', ...place, coordinates: pointOf(place), main: true, ...overrides };
};

const person = (id: string, name: string, documentNo: string, overrides: Partial<Person> = {}): Person => ({
  id,
  name,
  documentNo,
  email: `${name.split(' ')[0]!.normalize('NFD').replace(/\W/g, '').toLowerCase()}@example.com`,
  birthDate: '1988-04-17',
  gender: 'F',
  personType: 'NATURAL',
  phone: `199555${id.padStart(5, '0')}`,
  landline: null,
  stateRegistration: null,
  isSuspicious: false,
  isConfirmed: true,
  lastAcceptedTerms: accepted(),
  addresses: [address(`${id}-home`, '13570120', (Number(id) % 100) * 48, { complement: 'Apto 32' })],
  password,
  ...overrides,
});

/** The ids by which the other subjects refer to people. */
export const ids = {
  ana: '1001',
  bruno: '1002',
  company: '1003',
  carla: '1004',
  diego: '1005',
  elisa: '1006',
  fabio: '1007',
  gilda: '1008',
  heitor: '1009',
  iara: '1010',
  jonas: '1011',
  katia: '1012',
};

const people = [
  // Has everything: points, coupons, orders, lists, messages.
  person(ids.ana, 'Ana Beatriz Moura', '11122233396', {
    addresses: [
      address('1001-home', '13570120', 48, { complement: 'Apto 32' }),
      address('1001-work', '13610055', 1200, { type: 'WORK', complement: 'Sala 8', main: false }),
    ],
  }),
  // Has just signed up.
  person(ids.bruno, 'Bruno Teixeira', '22233344405', { gender: 'M', birthDate: '2001-09-03', addresses: [] }),
  person(ids.company, 'Cantina Sabor da Serra Ltda.', '44555666000181', {
    email: 'cantina@example.com',
    personType: 'LEGAL',
    gender: 'U',
    birthDate: null,
    landline: '1935550123',
    stateRegistration: '110042490114',
  }),
  person(ids.carla, 'Carla Nogueira', '33344455508', { isConfirmed: false }),
  // Accepted the terms before they changed.
  person(ids.diego, 'Diego Amaral', '44455566619', {
    gender: 'M',
    lastAcceptedTerms: accepted('1.0'),
  }),
  person(ids.elisa, 'Elisa Prado', '55566677720', { password: null }),
  // Can only be reached by SMS.
  person(ids.fabio, 'Fábio Quintela', '66677788830', { gender: 'M', email: null }),
  person(ids.gilda, 'Gilda Sampaio', '77788899941', {
    addresses: Array.from({ length: 10 }, (_, index) =>
      address(`1008-${index + 1}`, `1357${index}${index}4${index}`, 10 + index * 14, {
        type: index === 0 ? 'HOME' : 'OTHER',
        complement: index % 3 ? '' : `Casa ${index + 1}`,
        main: index === 0,
      }),
    ),
  }),
  // Shops without the club: no points, no coupons, no orders.
  person(ids.heitor, 'Heitor Brandão', '88899900078', {
    gender: 'M',
    addresses: [
      address('1009-home', '13570120', 432, { complement: 'Apto 32' }),
      // Saved without a pin, near the store whose deliveries need one.
      address('1009-work', '13610055', 310, { type: 'WORK', main: false, coordinates: null }),
    ],
  }),
  person(ids.iara, 'Iara Salgueiro', '99900011112', { isBlocked: true }),
  // May fill a cart, but not order.
  person(ids.jonas, 'Jonas Falcão', '10120230364', { gender: 'M', isSuspicious: true }),
  // Signed up at a till, which asks for little: the app asks for the rest.
  person(ids.katia, 'Kátia Lacerda', '12345678909', { phone: null, birthDate: null, gender: null }),
];

/** A password recovery code. One sent by e-mail has the shopper's id, one sent by SMS an id of its own. */
export type Recovery = {
  id: string;
  personId: string;
  channel: 'EMAIL' | 'SMS';
  to: string;
  code: string;
  sentAt: number;
  expiresAt: number;
};

export type Session = { personId: string; accessToken: string; refreshToken: string; expiresAt: number };

export const peopleState = () => ({
  people: structuredClone(people),
  sessions: [] as Session[],
  /** Lifetime of an access token in milliseconds. */
  tokenLifetime: 15 * 60_000,
  recoveries: [] as Recovery[],
  recoveryChannels: { sms: true, email: true },
});
