import type { RouteParams } from '@/hooks/routes';
import { translate } from '@/translations';
import { masks } from '@/utils/masks';

type Params = RouteParams['select_store'];

function pointOf({ type, latitude = 0, longitude = 0 }: Params) {
  // Callers without coordinates pass 0. No address in Brazil has a latitude of exactly one digit, so this excludes
  // nothing else.
  const isUsable = type === 'coord' || (type === 'postalCode' && String(latitude).length > 1);
  return isUsable ? { lat: Number(latitude), lng: Number(longitude) } : null;
}

export const searchVariables = (params: Params) => ({
  coordinates: pointOf(params),
  postalCode: params.type === 'postalCode' ? (params.postalCode ?? '') : null,
  pickup: true,
});

export function emptyMessageFor({ type, postalCode = '' }: Params) {
  if (type === 'coord') return translate('screen.select_store.empty_location');
  if (type === 'postalCode') return translate('screen.select_store.empty_postal_code', { code: masks.cep(postalCode) });
  return translate('screen.select_store.empty');
}
