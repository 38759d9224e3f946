/*
 * Loads one combo, as sold by a given store, together with its items. The item fields come from
 * the shared selection, so a change there also changes what this query returns.
 */
import { gql } from '@/client/gql';
import { queryHook, type Operation } from '@/client/operations';
import { COMBO_ITEM_FIELDS } from '@/api/selections';
import type { ComboQuery, ComboQueryVariables } from '@/api/types.generated';

export const COMBO_QUERY: Operation<ComboQuery, ComboQueryVariables> = gql`
  query Combo($comboId: String!, $storeId: String!) {
    combo(comboId: $comboId, storeId: $storeId) {
      id
      name
      description
      aggregatePrice
      imageUrl
      comboItems {
        ${COMBO_ITEM_FIELDS}
      }
    }
  }
`;

export const useComboQuery = queryHook(COMBO_QUERY);
