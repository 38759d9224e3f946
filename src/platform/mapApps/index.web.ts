/*
 * Opens Google Maps' driving directions by URL.
 */
import { openUrl } from '@/utils/openUrl';
import type { OpenRoute } from './types';

export const openRoute: OpenRoute = ({ point, address }) => {
  // The comma is encoded too: 52.5 and 13.4 give `52.5%2C13.4`.
  const destination = encodeURIComponent(point ? `${point.latitude},${point.longitude}` : address);
  return openUrl(`https://www.google.com/maps/dir/?api=1&travelmode=driving&destination=${destination}`);
};
