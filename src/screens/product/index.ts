import { deferredScreen } from '@/components/Deferred/deferredScreen';

const load = () => import('./screens');

export const Product = {
  Details: deferredScreen(load, 'ProductDetailsScreen'),
  Combo: deferredScreen(load, 'Combo'),
};
