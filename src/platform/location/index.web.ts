import type { Location } from './types';

export type { Position } from './types';

/** Absent where the page isn't served safely. */
const service = globalThis.navigator?.geolocation as Geolocation | undefined;

// While one screen watches, Chromium gives another no fresh position until the shopper moves.
const recent = { maximumAge: 60 * 60 * 1000 };

export const location: Location = {
  /** Browsers ask by themselves at the first reading, and the app stays where it is. */
  askPermission: async () => {},

  getPosition: () =>
    new Promise((resolve, reject) =>
      service ? service.getCurrentPosition(resolve, reject, recent) : reject(new Error('No geolocation')),
    ),

  watchPosition(onMove) {
    const id = service?.watchPosition(onMove, null, recent);
    return () => void (id !== undefined && service?.clearWatch(id));
  },
};
