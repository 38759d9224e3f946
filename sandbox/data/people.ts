import type { Data } from '../domain';
import type { AcceptedTerm, Consumer, ConsumerAddress } from '../types.generated';
import { cities } from './places';

/** Everybody's password. */
export const password = 'sandbox123';

/** The versions of the terms in force. Who accepted older ones is asked again. */
export const termVersions = { LOYALTY: '2.1', ECOMMERCE: '1.4' };

export type Person = Data<Consumer> & {
  id: string;
  name: string;
  documentNo: string;
  lastAcceptedTerms: AcceptedTerm[];
  addresses: Data<ConsumerAddress>[];
  /** Null: the shopper has none yet and sets one through password recovery. */
  password: string | null;
};

const accepted = ({ LOYALTY, ECOMMERCE } = termVersions): AcceptedTerm[] => [
  { type: 'LOYALTY', version: LOYALTY },
  { type: 'ECOMMERCE', version: ECOMMERCE },
];

const home = (id: string, more: Data<ConsumerAddress> = {}): Data<ConsumerAddress> => ({
  id,
  type: 'HOME',
  postalCode: '13570120',
  street: 'Rua dos Jequitibás',
  number: '48',
  complement: 'Apto 32',
  neighborhood: 'Centro',
  city: cities.santaAuroraSP,
  coordinates: { lat: -22.3127, lng: -47.6231 },
  main: true,
  ...more,
});

const person = (id: string, name: string, documentNo: string, more: Partial<Person> = {}): Person => ({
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
  addresses: [home(`${id}-home`)],
  password,
  ...more,
});

/** Who each person is for the other subjects: "points of `ids.ana`". */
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
};

const people = [
  // Has everything: points, coupons, orders, lists, messages.
  person(ids.ana, 'Ana Beatriz Moura', '11122233396', {
    addresses: [
      home('1001-home'),
      home('1001-work', {
        type: 'WORK',
        postalCode: '13610055',
        street: 'Avenida Beira-Rio',
        number: '1200',
        complement: 'Sala 8',
        neighborhood: 'Beira-Rio',
        city: cities.portoJacaranda,
        coordinates: { lat: -22.4438, lng: -47.4889 },
        main: false,
      }),
    ],
  }),
  // Has just signed up.
  person(ids.bruno, 'Bruno Teixeira', '22233344405', { gender: 'M', birthDate: '2001-09-03' }),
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
    lastAcceptedTerms: accepted({ LOYALTY: '1.0', ECOMMERCE: '1.0' }),
  }),
  person(ids.elisa, 'Elisa Prado', '55566677720', { password: null }),
  // Can only be reached by SMS.
  person(ids.fabio, 'Fábio Quintela', '66677788830', { gender: 'M', email: null }),
  person(ids.gilda, 'Gilda Sampaio', '77788899941', {
    addresses: Array.from({ length: 10 }, (_, index) =>
      home(`1008-${index + 1}`, {
        type: index === 0 ? 'HOME' : 'OTHER',
        number: String(10 + index * 14),
        complement: index % 3 ? '' : `Casa ${index + 1}`,
        main: index === 0,
      }),
    ),
  }),
  // Shops without the club: no points, no coupons, no orders.
  person(ids.heitor, 'Heitor Brandão', '88899900078', { gender: 'M' }),
];

export type Session = { personId: string; accessToken: string; refreshToken: string; expiresAt: number };

export const peopleState = () => ({
  people: structuredClone(people),
  sessions: [] as Session[],
  /** Milliseconds that an access token lasts. */
  tokenLifetime: 15 * 60_000,
});
