/*
 * Edits cached lists by reading the query, passing its lists through a callback and writing the
 * result back, so watchers of the query update without a request.
 */
import type { ApolloCache } from '@apollo/client';
import { CLUB_SHOPPING_LISTS_QUERY, SHOPPING_LISTS_QUERY } from '@/api';
import type { ClubShoppingListsQuery, ShoppingListsQuery } from '@/api/types.generated';

export type ShoppingList = ShoppingListsQuery['shoppingLists'][number];
export type ClubShoppingList = ClubShoppingListsQuery['clubShoppingLists'][number];

/**
 * `edit` gets an empty array if the query isn't cached yet.
 */
export function editOnlineLists(cache: ApolloCache, edit: (lists: ShoppingList[]) => ShoppingList[]) {
  const query = SHOPPING_LISTS_QUERY;
  cache.writeQuery({ query, data: { shoppingLists: edit(cache.readQuery({ query })?.shoppingLists ?? []) } });
}

export function editClubLists(cache: ApolloCache, edit: (lists: ClubShoppingList[]) => ClubShoppingList[]) {
  const query = CLUB_SHOPPING_LISTS_QUERY;
  cache.writeQuery({ query, data: { clubShoppingLists: edit(cache.readQuery({ query })?.clubShoppingLists ?? []) } });
}

/**
 * Removing a list before appending it keeps a repeated id from appearing twice.
 */
export const withoutId =
  (id: string) =>
  <List extends { id: string }>(lists: List[]) =>
    lists.filter((list) => list.id !== id);
