import type { Location } from './types';

export type { Position } from './types';

/** Absent where the page isn't served safely. */
const service = globalThis.navigator?.geolocation as Geolocation | undefined;

export const location: Location = {
  /** Browsers ask by themselves at the first reading, and the app stays where it is. */
  askPermission: async () => {},

  getPosition: () =>
    new Promise((resolve, reject) =>
      service ? service.getCurrentPosition(resolve, reject) : reject(new Error('No geolocation')),
    ),

  watchPosition(onMove) {
    const id = service?.watchPosition(onMove);
    return () => void (id !== undefined && service?.clearWatch(id));
  },
};
