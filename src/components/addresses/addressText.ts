/*
 * Turns an address into the texts of its row: a translated type and a single line for the street.
 */
import type { LocalAddress } from '@/client/local/LocalState';
import { translate } from '@/translations';

const typeKeys = { HOME: 'screen.address.home', WORK: 'screen.address.work', OTHER: 'screen.address.other' } as const;

export const typeName = ({ type }: Pick<LocalAddress, 'type'>) => translate(type && typeKeys[type]);

/**
 * Skips missing or empty parts along with their commas: without a number it gives "street,
 * neighborhood", and without any part an empty string.
 */
export const streetLine = ({
  street,
  number,
  neighborhood,
}: Partial<Pick<LocalAddress, 'street' | 'number' | 'neighborhood'>>) =>
  [street, number, neighborhood].filter(Boolean).join(', ');
