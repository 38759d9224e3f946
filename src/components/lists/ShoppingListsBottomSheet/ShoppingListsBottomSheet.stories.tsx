/*
 * Shows the sheet's content with two lists of 34 and 9 items. `list` uses the name as the id too,
 * so `checkedLists: ['Churrasco']` checks the second one.
 */
import { ShoppingListsBottomSheet } from './ShoppingListsBottomSheet';

const list = (name: string, count: number) => ({
  id: name,
  name,
  items: Array.from({ length: count }, (_, index) => ({ modelId: `m-${index}`, checked: false })),
});

export default {
  title: 'ShoppingListsBottomSheet',
  component: ShoppingListsBottomSheet,
  args: {
    shoppingLists: [list('Compra do mês', 34), list('Churrasco', 9)],
    checkedLists: ['Churrasco'],
    updateProductShoppingLists: () => {},
  },
};

export const Basic = {};
