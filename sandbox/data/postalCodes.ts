import type { LatLng } from '../types.generated';
import { cities, stores } from './places';

type Town = { city: (typeof cities)[keyof typeof cities]; centre: LatLng; neighborhoods: string[] };

/** By the first four digits of their postal codes; the fifth one selects the neighbourhood. */
const towns: Record<string, Town> = {
  1357: {
    city: cities.santaAuroraSP,
    centre: { lat: -22.3127, lng: -47.6231 },
    neighborhoods: [
      'Centro',
      'Boulevard',
      'Jardim das Acácias',
      'Vila Operária',
      'Bosque dos Sabiás',
      'Alto do Cruzeiro',
      'Jardim Primavera',
      'Parque das Águas',
      'Distrito Industrial',
      'Vila Esperança',
    ],
  },
  1361: {
    city: cities.portoJacaranda,
    centre: { lat: -22.4438, lng: -47.4889 },
    neighborhoods: ['Beira-Rio', 'Centro', 'Estação', 'Jardim Atracadouro', 'Vila dos Pescadores'],
  },
  3726: {
    city: cities.santaAuroraMG,
    centre: { lat: -21.1315, lng: -45.3278 },
    neighborhoods: ['Vila Rica', 'Centro', 'Lagoa Serena', 'Jardim Mineiro'],
  },
  3728: {
    city: cities.serraDoIpe,
    centre: { lat: -21.2533, lng: -45.2049 },
    neighborhoods: ['Alto da Serra', 'Mirante', 'Vale Verde'],
  },
};

/** The postal code service fails for this one. */
export const brokenPostalCode = '13579999';

/** No map knows this street. */
export const unmappedStreet = 'Travessa do Sumidouro';

const knownStreets: Record<string, string> = {
  13570120: 'Rua dos Jequitibás',
  13570999: unmappedStreet,
  13610055: 'Avenida Beira-Rio',
  ...Object.fromEntries(stores.map(({ address }) => [address?.postalCode, address?.street])),
};

const streets = [
  'Rua das Laranjeiras',
  'Rua Padre Anselmo',
  'Avenida dos Girassóis',
  'Rua Dona Benvinda',
  'Rua do Moinho',
  'Alameda das Quaresmeiras',
  'Rua Maestro Firmino',
  'Rua das Andorinhas',
  'Travessa da Saudade',
  'Rua Professora Idalina',
  'Avenida da Integração',
];

/** Returns the address of a postal code; null if there's no such town. */
export function lookUpPostalCode(postalCode: string) {
  const town = towns[postalCode.slice(0, 4)];
  if (!town) return null;
  const { city, neighborhoods } = town;
  const street = knownStreets[postalCode] ?? streets[Number(postalCode.slice(5)) % streets.length]!;
  // The code of a whole town names no street.
  if (postalCode.endsWith('0000')) return { postalCode, city, street: '', neighborhood: '' };
  return { postalCode, city, street, neighborhood: neighborhoods[Number(postalCode[4]) % neighborhoods.length]! };
}

/** Returns a pseudo-random number between −0.5 and 0.5, always the same for the same text. */
const pseudoRandom = (text: string) =>
  [...text].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 997, 0) / 997 - 0.5;

type HouseAddress = { postalCode?: string | null; street?: string | null; number?: string | null };

/**
 * Returns the coordinates of a house. Its street is within about two kilometres of the town's centre, and house numbers
 * count metres eastwards.
 */
export function pointOf({ postalCode, street, number }: HouseAddress): LatLng {
  const town = towns[(postalCode ?? '').slice(0, 4)];
  // Towns that the sandbox doesn't know are inland, far from every store.
  const { lat, lng } = town?.centre ?? { lat: -14.235, lng: -51.925 };
  const metres = parseInt(number ?? '') || 0;
  return {
    lat: Number((lat + pseudoRandom(`${street}`) * 0.03).toFixed(6)),
    lng: Number((lng + pseudoRandom(`${street}/`) * 0.03 + metres / 1e5).toFixed(6)),
  };
}
