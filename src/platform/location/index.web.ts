import type { Location } from './types';

export type { Position } from './types';

/** Undefined if the browser doesn't offer it, as on pages without HTTPS. */
const service = globalThis.navigator?.geolocation as Geolocation | undefined;

// While one screen watches the position, Chromium doesn't give another a fresh one until the shopper moves.
const recent = { maximumAge: 60 * 60 * 1000 };

export const location: Location = {
  /** Browsers ask by themselves at the first reading, and the app stays in the foreground. */
  requestPermission: async () => {},

  getPosition: () =>
    new Promise((resolve, reject) =>
      service ? service.getCurrentPosition(resolve, reject, recent) : reject(new Error('No geolocation')),
    ),

  watchPosition(onMove) {
    const id = service?.watchPosition(onMove, null, recent);
    return () => void (id !== undefined && service?.clearWatch(id));
  },
};
