/*
 * Loads a store's departments with one level of children under each, through an immediate or a
 * lazy hook over the same document.
 */
import { gql } from '@/client/gql';
import { lazyQueryHook, queryHook, type Operation } from '@/client/operations';
import type {
  DepartmentsWithSubdepartmentsQuery,
  DepartmentsWithSubdepartmentsQueryVariables,
} from '@/api/types.generated';

/**
 * The nesting stops at one level: children carry no children of their own. They also come without
 * an image, which only the parent departments have.
 */
export const DEPARTMENTS_WITH_SUBDEPARTMENTS_QUERY: Operation<
  DepartmentsWithSubdepartmentsQuery,
  DepartmentsWithSubdepartmentsQueryVariables
> = gql`
  query DepartmentsWithSubdepartments($storeId: String!) {
    store(id: $storeId) {
      id
      departments {
        id
        name
        slug
        avatarImage
        children {
          id
          name
          slug
        }
      }
    }
  }
`;

export const useDepartmentsWithSubdepartmentsQuery = queryHook(DEPARTMENTS_WITH_SUBDEPARTMENTS_QUERY);
export const useDepartmentsWithSubdepartmentsLazyQuery = lazyQueryHook(DEPARTMENTS_WITH_SUBDEPARTMENTS_QUERY);
