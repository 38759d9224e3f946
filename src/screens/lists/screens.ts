export { ShoppingListDetails as ClubShoppingListDetails } from './club/ShoppingListDetails';
export { ShoppingListDetails } from './online/ShoppingListDetails';
export { ShoppingLists } from './overview/ShoppingLists';
