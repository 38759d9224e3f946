/*
 * Selects a unit for `GetUnits`. Units are identified by `_id`, not `id`, and
 * `location.coordinates` is a plain array of numbers, not a `lat`/`lng` pair.
 */
import { gql } from '@/client/gql';
import type { Fragment } from '@/client/operations';
import type { UnitFragment } from '@/api/types.generated';

export const UNIT_FRAGMENT: Fragment<UnitFragment> = gql`
  fragment UnitFragment on Unit {
    _id
    address
    ecommerce_id
    id_erp
    mobile
    name
    address_components {
      city
      city_name
      complement
      federative_unit
      federative_unit_name
      neighborhood
      number
      postal_code
      street
    }
    location {
      coordinates
      type
    }
  }
`;
