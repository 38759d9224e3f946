/*
 * Loads a store's departments as a flat list with their images, through an immediate or a lazy
 * hook over the same document.
 */
import { gql } from '@/client/gql';
import { lazyQueryHook, queryHook, type Operation } from '@/client/operations';
import type { DepartmentsCarouselQuery, DepartmentsCarouselQueryVariables } from '@/api/types.generated';

/**
 * Child departments are not selected here; a screen that needs them has to use the query that
 * selects children.
 */
export const DEPARTMENTS_CAROUSEL_QUERY: Operation<DepartmentsCarouselQuery, DepartmentsCarouselQueryVariables> = gql`
  query DepartmentsCarousel($storeId: String!) {
    store(id: $storeId) {
      id
      departments {
        id
        name
        slug
        menuImage
        avatarImage
      }
    }
  }
`;

export const useDepartmentsCarouselQuery = queryHook(DEPARTMENTS_CAROUSEL_QUERY);
export const useDepartmentsCarouselLazyQuery = lazyQueryHook(DEPARTMENTS_CAROUSEL_QUERY);
