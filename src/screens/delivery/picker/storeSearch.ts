import type { RouteParams } from '@/hooks/routes';
import { translate } from '@/translations';
import { masks } from '@/utils/masks';

type Params = RouteParams['select_store'];

function pointOf({ type, latitude = 0, longitude = 0 }: Params) {
  // Callers without a point pass 0; no address of the country has a latitude of one digit either.
  const isUsable = type === 'coord' || (type === 'postalCode' && String(latitude).length > 1);
  return isUsable ? { lat: Number(latitude), lng: Number(longitude) } : null;
}

export const searchVariables = (params: Params) => ({
  coordinates: pointOf(params),
  postalCode: params.type === 'postalCode' ? (params.postalCode ?? '') : null,
  pickup: true,
});

export function nothingFound({ type, postalCode = '' }: Params) {
  if (type === 'coord') return translate('screen.select_store.empty_location');
  if (type === 'postalCode') return translate('screen.select_store.empty_postal_code', { code: masks.cep(postalCode) });
  return translate('screen.select_store.empty');
}
