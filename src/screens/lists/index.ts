import { deferredScreen } from '@/components/Deferred/deferredScreen';

const load = () => import('./screens');

export const Lists = {
  ShoppingLists: deferredScreen(load, 'ShoppingLists'),
  ClubDetails: deferredScreen(load, 'ClubShoppingListDetails'),
  ShopDetails: deferredScreen(load, 'ShoppingListDetails'),
};
