import type { Point } from '@/utils/distanceInMetres';

/** Opens driving directions in a map app: to the point if there's one, else to the address. */
export type OpenRoute = (target: { point?: Point; address: string }) => Promise<unknown>;
