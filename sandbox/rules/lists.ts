/*
 * Keeps two kinds of shopping lists: club lists, whose items are free text, and online lists,
 * whose items refer to products by model id. Operations on an existing list search only among the
 * lists of the current shopper, so the id of someone else's list fails exactly like one that
 * doesn't exist. Edits are made directly on the list objects in the shared state, while a deletion
 * replaces the array that holds them. Edits of online lists go through touchList, which also
 * renews their time of change.
 */
import { randomUUID } from 'node:crypto';

import { now } from '../dates';
import type { Context, Domain } from '../domain';
import { ApiError } from '../errors';
import { paged } from '../paging';
import type {
  MutationAddItemToClubShoppingListsArgs,
  MutationCreateClubShoppingListArgs,
  MutationCreateShoppingListArgs,
  MutationDeleteClubShoppingListArgs,
  MutationDeleteShoppingListArgs,
  MutationDeleteShoppingListItemsArgs,
  MutationSyncItemToShoppingListsArgs,
  MutationUpdateClubShoppingListArgs,
  MutationUpdateShoppingListArgs,
  MutationUpdateShoppingListItemsArgs,
  QueryClubShoppingListArgs,
  QueryShoppingListItemsArgs,
} from '../types.generated';
import { productResponse } from './products';

/**
 * The array is new, but the lists in it are the ones in the state. Changing a list is therefore
 * lasting, while adding to or removing from this array would have no effect on the state.
 */
const clubListsOf = ({ state, shopper }: Context) => {
  const { id } = shopper();
  return state.clubLists.filter(({ personId }) => personId === id);
};

const onlineListsOf = ({ state, shopper }: Context) => {
  const { id } = shopper();
  return state.onlineLists.filter(({ consumerId }) => consumerId === id);
};

/**
 * Throws instead of returning undefined, so callers can use the result without a check. Pass it
 * lists that are already narrowed to the shopper, since it doesn't look at the owner.
 */
function findList<List extends { id: string }>(lists: List[], id: string) {
  const list = lists.find((each) => each.id === id);
  if (!list) throw new ApiError('Esta lista não existe mais.');
  return list;
}

/** Returns the shopper's online list with that id, marked as changed now. */
const touchList = (context: Context, id: string) =>
  Object.assign(findList(onlineListsOf(context), id), { updatedAt: now() });

export const lists: Domain = {
  queries: {
    clubShoppingLists: (_, context) => clubListsOf(context),
    clubShoppingList: ({ id }: QueryClubShoppingListArgs, context) => findList(clubListsOf(context), id),
    shoppingLists: (_, context) => onlineListsOf(context),
    shoppingListItems: ({ id, ...pages }: QueryShoppingListItemsArgs, context) => {
      const { items, records } = paged(findList(onlineListsOf(context), id).items, pages, 10);
      return {
        records,
        items: items.map((item) => {
          // Lists store only the model id, and the product is looked up at each read. An item
          // whose product is gone stays in the list with null in its place, so page sizes and the
          // record count still fit.
          const product = context.state.products.find(({ modelId }) => modelId === item.modelId);
          return { ...item, product: product ? productResponse(product) : null };
        }),
      };
    },
  },
  mutations: {
    createClubShoppingList: ({ name, items }: MutationCreateClubShoppingListArgs, { state, shopper }) => {
      const list = { id: randomUUID(), personId: shopper().id, name: name.trim(), items: items ?? [] };
      state.clubLists.push(list);
      return list;
    },
    updateClubShoppingList: ({ id, name, items }: MutationUpdateClubShoppingListArgs, context) => {
      const list = findList(clubListsOf(context), id);
      // Missing or null items leave the list as it is; an empty array clears it.
      return Object.assign(list, { name, items: items ?? list.items });
    },
    deleteClubShoppingList: ({ id }: MutationDeleteClubShoppingListArgs, context) => {
      const list = findList(clubListsOf(context), id);
      // Compares the objects themselves, so exactly the list that was found among the shopper's
      // own is removed.
      context.state.clubLists = context.state.clubLists.filter((each) => each !== list);
      return { success: 'deleted' };
    },
    addItemToClubShoppingLists: ({ clubShoppingListIds, name }: MutationAddItemToClubShoppingListsArgs, context) => {
      // All lists are looked up before the first item is added, so one unknown id fails the
      // request without leaving the item in some of the lists.
      const clubLists = clubShoppingListIds.map((id) => findList(clubListsOf(context), id));
      for (const { items } of clubLists) items.push({ name: name.trim(), checked: false });
      return { success: 'added' };
    },

    createShoppingList: ({ name }: MutationCreateShoppingListArgs, { state, shopper }) => {
      // Read once, so that a new list has the same time of creation and of change.
      const at = now();
      const list = {
        id: randomUUID(),
        consumerId: shopper().id,
        name: name.trim(),
        items: [],
        createdAt: at,
        updatedAt: at,
      };
      state.onlineLists.push(list);
      return list;
    },
    updateShoppingList: ({ id, name }: MutationUpdateShoppingListArgs, context) => {
      touchList(context, id).name = name;
      return { message: 'updated' };
    },
    deleteShoppingList: ({ id }: MutationDeleteShoppingListArgs, context) => {
      const list = findList(onlineListsOf(context), id);
      context.state.onlineLists = context.state.onlineLists.filter((each) => each !== list);
      return { success: 'deleted' };
    },
    // Replaces all items with those sent and returns the whole list. Items that aren't sent are
    // lost.
    updateShoppingListItems: ({ shoppingListId, items }: MutationUpdateShoppingListItemsArgs, context) =>
      Object.assign(touchList(context, shoppingListId), { items }),
    deleteShoppingListItems: ({ shoppingListId, modelIds }: MutationDeleteShoppingListItemsArgs, context) => {
      const list = touchList(context, shoppingListId);
      // Without model ids nothing is removed.
      list.items = list.items.filter(({ modelId }) => !modelIds?.includes(modelId));
      return { success: 'deleted' };
    },
    syncItemToShoppingLists: ({ modelId, modelIds, shoppingListIds }: MutationSyncItemToShoppingListsArgs, context) => {
      // Merges the single id with the array, leaves out empty ones and keeps each id once: m1
      // together with m1 and m2 gives two ids.
      const addedIds = new Set([modelId, ...(modelIds ?? [])].filter(Boolean));
      // The lists are all found and marked as changed before the first item is added. A product
      // that is already in a list is skipped, which also keeps its check mark.
      for (const { items } of shoppingListIds.map((id) => touchList(context, id)))
        for (const addedId of addedIds)
          if (!items.some((item) => item.modelId === addedId)) items.push({ modelId: addedId, checked: false });
      return { success: 'success' };
    },
  },
};
