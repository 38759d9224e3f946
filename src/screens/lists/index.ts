import { deferred } from '@/components/Deferred/deferred';

const load = () => import('./screens');

export const Lists = {
  ShoppingLists: deferred(load, 'ShoppingLists'),
  ClubDetails: deferred(load, 'ClubShoppingListDetails'),
  ShopDetails: deferred(load, 'ShoppingListDetails'),
};
