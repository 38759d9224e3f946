/*
 * Two sample addresses, one main and one not, that differ in type and street. The second is a
 * copy, so it has to override the id and the main flag.
 */
import type { LocalAddress } from '@/client/local/LocalState';

const home: LocalAddress = {
  id: 'home',
  postalCode: '13570120',
  street: 'Rua dos Jequitibás',
  number: '48',
  complement: 'Apto 32',
  neighborhood: 'Centro',
  city: { id: '3501', name: 'Santa Aurora', state: { federativeUnit: 'SP' } },
  type: 'HOME',
  coordinates: { lat: -22.3127, lng: -47.6231 },
  main: true,
};

/** For the stories. */
export const exampleAddresses: LocalAddress[] = [
  home,
  { ...home, id: 'work', street: 'Avenida dos Ipês Amarelos', number: '1780', type: 'WORK', main: false },
];
