/*
 * Selects the fields of an `AppStore` for the store list, but not its `id`, so a document that
 * spreads this fragment has to select `id` itself, as `StoresList` does. In `officeHours`, each
 * weekday and the holidays hold a list of slots, so a day can have several opening periods or
 * none.
 */
import { gql } from '@/client/gql';
import type { Fragment } from '@/client/operations';
import type { AppStoreFragment } from '@/api/types.generated';

export const APP_STORE_FRAGMENT: Fragment<AppStoreFragment> = gql`
  fragment AppStoreFragment on AppStore {
    name
    coordinates {
      lat
      lng
    }
    retailerFlagId
    storeType
    address {
      postalCode
      street
      neighborhood
      number
      complement
      city {
        name
        state {
          id
          name
          federativeUnit
        }
      }
    }
    ecommerceId
    clubId
    icon {
      backgroundColor
      image
    }
    phone
    whatsapp
    relationshipEmail
    officeHours {
      sunday {
        start
        finish
      }
      monday {
        start
        finish
      }
      tuesday {
        start
        finish
      }
      wednesday {
        start
        finish
      }
      thursday {
        start
        finish
      }
      friday {
        start
        finish
      }
      saturday {
        start
        finish
      }
      holidays {
        start
        finish
      }
    }
  }
`;
