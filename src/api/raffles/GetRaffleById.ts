/*
 * Loads one raffle by its id, with all the fields of the shared fragment.
 */
import { gql } from '@/client/gql';
import { queryHook, type Operation } from '@/client/operations';
import type { GetRaffleByIdQuery, GetRaffleByIdQueryVariables } from '@/api/types.generated';
import { RAFFLE_FRAGMENT } from './RaffleFragment';

/**
 * The spread needs the fragment's definition in the same document, which the interpolation at the
 * end adds.
 */
export const GET_RAFFLE_BY_ID_QUERY: Operation<GetRaffleByIdQuery, GetRaffleByIdQueryVariables> = gql`
  query GetRaffleById($raffle_id: ID!) {
    getRaffleById(raffle_id: $raffle_id) {
      ...RaffleFragment
    }
  }
  ${RAFFLE_FRAGMENT}
`;

export const useGetRaffleByIdQuery = queryHook(GET_RAFFLE_BY_ID_QUERY);
