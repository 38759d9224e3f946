/*
 * Lists the raffles of one unit in brief, without paging: title, banner, status and dates. The
 * exhibition dates are selected here and not in `RAFFLE_FRAGMENT`, while rules and prizes come
 * only with the single raffle.
 */
import { gql } from '@/client/gql';
import { queryHook, type Operation } from '@/client/operations';
import type { GetRecentAndOngoingRafflesQuery, GetRecentAndOngoingRafflesQueryVariables } from '@/api/types.generated';

export const GET_RECENT_AND_ONGOING_RAFFLES_QUERY: Operation<
  GetRecentAndOngoingRafflesQuery,
  GetRecentAndOngoingRafflesQueryVariables
> = gql`
  query GetRecentAndOngoingRaffles($unit_id: String!) {
    getRecentAndOngoingRaffles(unit_id: $unit_id) {
      _id
      status
      title
      banner_url
      start_date
      end_date
      app_start_exhibition_date
      app_end_exhibition_date
    }
  }
`;

export const useGetRecentAndOngoingRafflesQuery = queryHook(GET_RECENT_AND_ONGOING_RAFFLES_QUERY);
