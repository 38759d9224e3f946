import { showLocation } from 'react-native-map-link';
import { translate } from '@/translations';
import type { OpenRoute } from './types';

export const openRoute: OpenRoute = ({ point, address }) =>
  showLocation({
    ...(point ?? { address }),
    title: address,
    // Otherwise Google would search for the title, which may match a street in another city.
    googleForceLatLon: point !== undefined,
    directionsMode: 'car',
    alwaysIncludeGoogle: true,
    // Android's dialog has room for two apps.
    appsWhiteList: ['google-maps', 'waze', 'apple-maps'],
    dialogTitle: translate('screen.store_details.map_route'),
    dialogMessage: translate('screen.store_details.map_route_description'),
    cancelText: translate('screen.store_details.map_route_cancel'),
  }).catch((error) => console.warn('Route not opened:', error));
