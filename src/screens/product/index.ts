import { deferred } from '@/components/Deferred/deferred';

const load = () => import('./screens');

export const Product = {
  Details: deferred(load, 'ProductDetailsScreen'),
  Combo: deferred(load, 'Combo'),
};
