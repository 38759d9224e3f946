/*
 * Loads the banners of a store, each with its media and the action attached to it, through an
 * immediate or a lazy hook.
 */
import { gql } from '@/client/gql';
import { lazyQueryHook, queryHook, type Operation } from '@/client/operations';
import { ACTION_FIELDS } from '@/api/selections';
import type { EcommerceBannersQuery, EcommerceBannersQueryVariables } from '@/api/types.generated';

/**
 * Nothing here filters by device, type or position, so the caller gets whatever the store returns
 * and has to pick the banners that suit its slot.
 */
export const ECOMMERCE_BANNERS_QUERY: Operation<EcommerceBannersQuery, EcommerceBannersQueryVariables> = gql`
  query EcommerceBanners($storeId: String!) {
    store(id: $storeId) {
      id
      banners {
        id
        name
        device
        type
        position
        positionType
        media {
          type
          path
        }
        action {
          ${ACTION_FIELDS}
        }
      }
    }
  }
`;

export const useEcommerceBannersQuery = queryHook(ECOMMERCE_BANNERS_QUERY);
export const useEcommerceBannersLazyQuery = lazyQueryHook(ECOMMERCE_BANNERS_QUERY);
