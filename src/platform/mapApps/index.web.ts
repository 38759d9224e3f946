import { openAddress } from '@/utils/openAddress';
import type { OpenRoute } from './types';

export const openRoute: OpenRoute = ({ point, address }) => {
  const destination = encodeURIComponent(point ? `${point.latitude},${point.longitude}` : address);
  return openAddress(`https://www.google.com/maps/dir/?api=1&travelmode=driving&destination=${destination}`);
};
