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
import { logIn } from '../client';
import { createSandbox } from '../sandbox';

const sandbox = createSandbox();
/**
 * Filled in again before each test, because every test logs in anew.
 */
let send: Awaited<ReturnType<typeof logIn>>['send'];

beforeEach(async () => {
  // Tests create, change and delete lists, so each one starts from the initial data and doesn't
  // depend on the order in which they run.
  sandbox.reset();
  ({ send } = await logIn(sandbox, 'ana@example.com'));
});

it('changes the items of a club list only if an update includes them, and appends single items', async () => {
  const milk = { name: 'LEITE', checked: true };
  const { id } = (await send(CREATE_CLUB_SHOPPING_LIST_MUTATION, { name: 'Nova', items: [milk] })).data
    .createClubShoppingList;
  // Items are sent only if a test passes them, which is the difference that this test is about.
  const update = (overrides: object) =>
    send(UPDATE_CLUB_SHOPPING_LIST_MUTATION, { updateClubShoppingListId: id, ...overrides });
  const list = async () => (await send(CLUB_SHOPPING_LIST_QUERY, { clubShoppingListId: id })).data.clubShoppingList;

  // No items here, so the list must keep the milk and its check mark.
  await update({ name: 'Outra' });
  expect(await list()).toMatchObject({ name: 'Outra', items: [milk] });
  await send(ADD_ITEM_TO_CLUB_SHOPPING_LISTS_MUTATION, { clubShoppingListIds: [id], name: 'LEITE' });
  // Club items are plain names and may repeat: the second one is appended unchecked, and the first
  // stays checked.
  expect((await list()).items).toEqual([milk, { name: 'LEITE', checked: false }]);
  // An empty array counts as included and clears the list, unlike leaving the items out.
  await update({ name: 'Outra', items: [] });
  expect((await list()).items).toEqual([]);

  // The shopper has other club lists from the start, so the test compares the count before and
  // after instead of expecting a fixed number.
  const before = (await send(CLUB_SHOPPING_LISTS_QUERY)).data.clubShoppingLists.length;
  const response = await send(DELETE_CLUB_SHOPPING_LIST_MUTATION, { deleteClubShoppingListId: id });
  expect(response.data.deleteClubShoppingList.success).toBe('deleted');
  expect((await send(CLUB_SHOPPING_LISTS_QUERY)).data.clubShoppingLists).toHaveLength(before - 1);
});

it('replaces the items of an online list, and adds each product only once', async () => {
  const { id } = (await send(CREATE_SHOPPING_LIST_MUTATION, { name: 'Nova' })).data.createShoppingList;
  // Reads the list back through the query for all lists. Once the list is deleted this gives
  // undefined, which the last expectation relies on.
  const items = async () =>
    (await send(SHOPPING_LISTS_QUERY)).data.shoppingLists
      .find((list: { id: string }) => list.id === id)
      ?.items.map(({ modelId }: { modelId: string }) => modelId);
  const add = (...modelIds: string[]) =>
    send(SYNC_ITEM_TO_SHOPPING_LISTS_MUTATION, { modelId: '', modelIds, shoppingListIds: [id] });

  await add('m5001', 'm5002');
  // The second call repeats m5002, which must stay where it is and not appear twice.
  await add('m5002', 'm5003');
  expect(await items()).toEqual(['m5001', 'm5002', 'm5003']);
  await send(DELETE_SHOPPING_LIST_ITEMS_MUTATION, { shoppingListId: id, modelIds: ['m5002'] });
  expect(await items()).toEqual(['m5001', 'm5003']);
  // Sends only m5003, so m5001 has to disappear: an update replaces the items and doesn't merge
  // them.
  await send(UPDATE_SHOPPING_LIST_ITEMS_MUTATION, { shoppingListId: id, items: [{ modelId: 'm5003', checked: true }] });
  expect(await items()).toEqual(['m5003']);

  const renamed = await send(UPDATE_SHOPPING_LIST_MUTATION, { updateShoppingListId: id, name: 'Outra' });
  expect(renamed.data.updateShoppingList.message).toBe('updated');
  const deleted = await send(DELETE_SHOPPING_LIST_MUTATION, { deleteShoppingListId: id });
  expect(deleted.data.deleteShoppingList.success).toBe('deleted');
  expect(await items()).toBeUndefined();
});

it('paginates a list, with null for a product that is no longer sold', async () => {
  // Uses the shopper's first list as it comes with the initial data. It needs more than 20 items
  // for the third page to have any.
  const [{ id, items }] = (await send(SHOPPING_LISTS_QUERY)).data.shoppingLists;
  const variables = { shoppingListItemsId: id, storeId: '9101', pageSize: 10 };
  const responses = await Promise.all(
    [1, 2, 3].map((number) => send(SHOPPING_LIST_DETAILS_QUERY, { ...variables, page: number })),
  );
  const pages = responses.map(({ data }) => data.shoppingListItems);
  // The number of records counts the whole list, not the page.
  expect(pages[0].records).toBe(items.length);
  // The last page holds what is left, so a list of 25 items gives 10, 10 and 5.
  expect(pages.map((each) => each.items.length)).toEqual([10, 10, Math.min(10, items.length - 20)]);
  const first = pages[0].items;
  // The product that is no longer sold still takes its place on the page, so the page keeps its
  // ten entries. The data must have exactly one such product among the first ten, and not in first
  // place, since the next expectation reads that product.
  expect(first.filter(({ product }: any) => product === null)).toHaveLength(1);
  expect(first[0].product.modelId).toBe(first[0].modelId);
});

it('keeps the lists of other shoppers private', async () => {
  // A second shopper logs in to the same sandbox, so both work on the same state.
  const { send: sendAsGilda } = await logIn(sandbox, 'gilda@example.com');
  const [mine] = (await send(SHOPPING_LISTS_QUERY)).data.shoppingLists;
  const [club] = (await send(CLUB_SHOPPING_LISTS_QUERY)).data.clubShoppingLists;
  // Another shopper's list is answered with an error, like a list that doesn't exist.
  expect((await sendAsGilda(DELETE_SHOPPING_LIST_MUTATION, { deleteShoppingListId: mine.id })).errors).toHaveLength(1);
  expect((await sendAsGilda(CLUB_SHOPPING_LIST_QUERY, { clubShoppingListId: club.id })).errors).toHaveLength(1);
  // The error alone wouldn't show that the list survived, so its owner reads it once more.
  expect((await send(SHOPPING_LISTS_QUERY)).data.shoppingLists[0].id).toBe(mine.id);
});
