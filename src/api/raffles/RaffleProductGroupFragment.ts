/*
 * Defines the fields of a product group in a raffle.
 */
import { gql } from '@/client/gql';
import type { Fragment } from '@/client/operations';
import type { RaffleProductGroupFragment } from '@/api/types.generated';

/**
 * The alias turns `uuid` into `id`, one of the names by which Apollo's cache identifies objects by
 * default.
 */
export const RAFFLE_PRODUCTS_GROUP_FRAGMENT: Fragment<RaffleProductGroupFragment> = gql`
  fragment RaffleProductGroupFragment on RaffleProductGroup {
    id: uuid
    name
    products {
      image
      ean
    }
    image_url
    trigger_value
    acceleration_value
    max_per_coupon_value
  }
`;
