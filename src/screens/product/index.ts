/*
 * Exposes both screens, which load on demand through one shared import.
 */
import { lazyScreen } from '@/components/Deferred/lazyScreen';

const load = () => import('./screens');

export const Product = {
  Details: lazyScreen(load, 'ProductDetailsScreen'),
  Combo: lazyScreen(load, 'Combo'),
};
