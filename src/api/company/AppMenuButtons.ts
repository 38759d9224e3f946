/*
 * Loads the app's menu buttons, through an immediate or a lazy hook over the same document.
 */
import { gql } from '@/client/gql';
import { lazyQueryHook, queryHook, type Operation } from '@/client/operations';
import type { AppMenuButtonsQuery, AppMenuButtonsQueryVariables } from '@/api/types.generated';

/**
 * All variables are nullable, so each one narrows the list only when given. A button carries both
 * a link and fetchCustomUrl, so check that field before treating link as the destination.
 */
export const GET_MENU_BUTTONS_QUERY: Operation<AppMenuButtonsQuery, AppMenuButtonsQueryVariables> = gql`
  query AppMenuButtons(
    $storeId: String
    $unitId: String
    $ecommerce: Boolean
    $club: Boolean
    $buttonType: ButtonType
  ) {
    appMenuButtons(storeId: $storeId, unitId: $unitId, ecommerce: $ecommerce, club: $club, buttonType: $buttonType) {
      club
      ecommerce
      flagText
      icon
      iconType
      link
      id
      title
      type
      fetchCustomUrl
    }
  }
`;

export const useAppMenuButtonsQuery = queryHook(GET_MENU_BUTTONS_QUERY);
export const useAppMenuButtonsLazyQuery = lazyQueryHook(GET_MENU_BUTTONS_QUERY);
