/*
 * Gives each list screen a lazy wrapper; all of them share one dynamic import.
 */
import { lazyScreen } from '@/components/Deferred/lazyScreen';

const load = () => import('./screens');

export const Lists = {
  ShoppingLists: lazyScreen(load, 'ShoppingLists'),
  ClubDetails: lazyScreen(load, 'ClubShoppingListDetails'),
  ShopDetails: lazyScreen(load, 'ShoppingListDetails'),
};
