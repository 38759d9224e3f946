import type { Point } from '@/utils/distanceInMetres';

/** Shows the way by car in a map app: to the point, or else to the address. */
export type OpenRoute = (target: { point?: Point; address: string }) => Promise<unknown>;
