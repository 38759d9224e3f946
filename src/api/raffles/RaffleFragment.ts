/*
 * Defines the full set of raffle fields, among them rules, prizes with their winners, limits,
 * units and the opt-in. `GET_RAFFLE_BY_ID_QUERY` includes it, so a field added or removed here
 * changes what that query loads and its generated type.
 */
import { gql } from '@/client/gql';
import type { Fragment } from '@/client/operations';
import type { RaffleFragment } from '@/api/types.generated';

export const RAFFLE_FRAGMENT: Fragment<RaffleFragment> = gql`
  fragment RaffleFragment on Raffle {
    _id
    status
    banner_url
    title
    start_date
    register_number
    app_description
    rules {
      type
      acceleration_operation
      acceleration_value
      value
      totalProducts
      totalProductGroups
    }
    prizes {
      _id
      image_url
      title
      raffle_date
      eligibility_start_date
      eligibility_end_date
      status
      winners {
        document_no
      }
    }
    rules_url
    max_numbers_per_person
    max_numbers_per_coupon
    end_date
    units {
      _id
      name
    }
    is_optin_accepted
    terms
  }
`;
