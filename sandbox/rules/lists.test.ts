/** @jest-environment node */
import { ADD_ITEM_TO_CLUB_SHOPPING_LISTS_MUTATION } from '@/api/lists/AddItemToClubShoppingLists';
import { CLUB_SHOPPING_LIST_QUERY } from '@/api/lists/ClubShoppingList';
import { CLUB_SHOPPING_LISTS_QUERY } from '@/api/lists/ClubShoppingLists';
import { CREATE_CLUB_SHOPPING_LIST_MUTATION } from '@/api/lists/CreateClubShoppingList';
import { CREATE_SHOPPING_LIST_MUTATION } from '@/api/lists/CreateShoppingList';
import { DELETE_CLUB_SHOPPING_LIST_MUTATION } from '@/api/lists/DeleteClubShoppingList';
import { DELETE_SHOPPING_LIST_MUTATION } from '@/api/lists/DeleteShoppingList';
import { DELETE_SHOPPING_LIST_ITEMS_MUTATION } from '@/api/lists/DeleteShoppingListItems';
import { SHOPPING_LIST_DETAILS_QUERY } from '@/api/lists/ShoppingListDetails';
import { SHOPPING_LISTS_QUERY } from '@/api/lists/ShoppingLists';
import { SYNC_ITEM_TO_SHOPPING_LISTS_MUTATION } from '@/api/lists/SyncItemToShoppingLists';
import { UPDATE_CLUB_SHOPPING_LIST_MUTATION } from '@/api/lists/UpdateClubShoppingList';
import { UPDATE_SHOPPING_LIST_MUTATION } from '@/api/lists/UpdateShoppingList';
import { UPDATE_SHOPPING_LIST_ITEMS_MUTATION } from '@/api/lists/UpdateShoppingListItems';
import { signIn } from '../ask';
import { createSandbox } from '../sandbox';

const sandbox = createSandbox();
let ask: Awaited<ReturnType<typeof signIn>>['ask'];

beforeEach(async () => {
  sandbox.reset();
  ({ ask } = await signIn(sandbox, 'ana@example.com'));
});

it('keeps the items of a club list when none are sent, replaces them when some are, and adds to its end', async () => {
  const milk = { name: 'LEITE', checked: true };
  const { id } = (await ask(CREATE_CLUB_SHOPPING_LIST_MUTATION, { name: 'Nova', items: [milk] })).data
    .createClubShoppingList;
  const update = (more: object) => ask(UPDATE_CLUB_SHOPPING_LIST_MUTATION, { updateClubShoppingListId: id, ...more });
  const list = async () => (await ask(CLUB_SHOPPING_LIST_QUERY, { clubShoppingListId: id })).data.clubShoppingList;

  await update({ name: 'Outra' });
  expect(await list()).toMatchObject({ name: 'Outra', items: [milk] });
  await ask(ADD_ITEM_TO_CLUB_SHOPPING_LISTS_MUTATION, { clubShoppingListIds: [id], name: 'LEITE' });
  expect((await list()).items).toEqual([milk, { name: 'LEITE', checked: false }]);
  await update({ name: 'Outra', items: [] });
  expect((await list()).items).toEqual([]);

  const before = (await ask(CLUB_SHOPPING_LISTS_QUERY)).data.clubShoppingLists.length;
  const answer = await ask(DELETE_CLUB_SHOPPING_LIST_MUTATION, { deleteClubShoppingListId: id });
  expect(answer.data.deleteClubShoppingList.success).toBe('deleted');
  expect((await ask(CLUB_SHOPPING_LISTS_QUERY)).data.clubShoppingLists).toHaveLength(before - 1);
});

it('replaces the items of an online list, and adds a product once', async () => {
  const { id } = (await ask(CREATE_SHOPPING_LIST_MUTATION, { name: 'Nova' })).data.createShoppingList;
  const items = async () =>
    (await ask(SHOPPING_LISTS_QUERY)).data.shoppingLists
      .find((list: { id: string }) => list.id === id)
      ?.items.map(({ modelId }: { modelId: string }) => modelId);
  const add = (...modelIds: string[]) =>
    ask(SYNC_ITEM_TO_SHOPPING_LISTS_MUTATION, { modelId: '', modelIds, shoppingListIds: [id] });

  await add('m5001', 'm5002');
  await add('m5002', 'm5003');
  expect(await items()).toEqual(['m5001', 'm5002', 'm5003']);
  await ask(DELETE_SHOPPING_LIST_ITEMS_MUTATION, { shoppingListId: id, modelIds: ['m5002'] });
  expect(await items()).toEqual(['m5001', 'm5003']);
  await ask(UPDATE_SHOPPING_LIST_ITEMS_MUTATION, { shoppingListId: id, items: [{ modelId: 'm5003', checked: true }] });
  expect(await items()).toEqual(['m5003']);

  const renamed = await ask(UPDATE_SHOPPING_LIST_MUTATION, { updateShoppingListId: id, name: 'Outra' });
  expect(renamed.data.updateShoppingList.message).toBe('updated');
  const deleted = await ask(DELETE_SHOPPING_LIST_MUTATION, { deleteShoppingListId: id });
  expect(deleted.data.deleteShoppingList.success).toBe('deleted');
  expect(await items()).toBeUndefined();
});

it('pages a list with the products that are still sold', async () => {
  const [{ id, items }] = (await ask(SHOPPING_LISTS_QUERY)).data.shoppingLists;
  const page = { shoppingListItemsId: id, storeId: '9101', pageSize: 10 };
  const answers = await Promise.all(
    [1, 2, 3].map((page_) => ask(SHOPPING_LIST_DETAILS_QUERY, { ...page, page: page_ })),
  );
  const pages = answers.map(({ data }) => data.shoppingListItems);
  expect(pages[0].records).toBe(items.length);
  expect(pages.map((each) => each.items.length)).toEqual([10, 10, Math.min(10, items.length - 20)]);
  const first = pages[0].items;
  expect(first.filter(({ product }: any) => product === null)).toHaveLength(1);
  expect(first[0].product.modelId).toBe(first[0].modelId);
});

it('keeps the lists of others closed', async () => {
  const { ask: other } = await signIn(sandbox, 'gilda@example.com');
  const [mine] = (await ask(SHOPPING_LISTS_QUERY)).data.shoppingLists;
  const [club] = (await ask(CLUB_SHOPPING_LISTS_QUERY)).data.clubShoppingLists;
  expect((await other(DELETE_SHOPPING_LIST_MUTATION, { deleteShoppingListId: mine.id })).errors).toHaveLength(1);
  expect((await other(CLUB_SHOPPING_LIST_QUERY, { clubShoppingListId: club.id })).errors).toHaveLength(1);
  expect((await ask(SHOPPING_LISTS_QUERY)).data.shoppingLists[0].id).toBe(mine.id);
});
