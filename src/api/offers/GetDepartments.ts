/*
 * Fetches departments with their categories nested inside, optionally narrowed by sale types,
 * filters, unit or personalized offers. The ids match the kind of values that the sales query
 * takes as departmentId and categoryId.
 */
import { gql } from '@/client/gql';
import { queryHook, type Operation } from '@/client/operations';
import type { GetDepartmentsQuery, GetDepartmentsQueryVariables } from '@/api/types.generated';

export const GET_DEPARTMENTS_QUERY: Operation<GetDepartmentsQuery, GetDepartmentsQueryVariables> = gql`
  query GetDepartments($types: [SalesType], $filters: [SalesFilter], $personalized: Boolean, $unit: String) {
    clubDepartments(types: $types, filters: $filters, personalized: $personalized, unit: $unit) {
      id
      name
      categories {
        id
        name
      }
    }
  }
`;

export const useGetDepartmentsQuery = queryHook(GET_DEPARTMENTS_QUERY);
