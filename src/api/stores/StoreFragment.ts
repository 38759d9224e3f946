/*
 * Selects the store record that `Store` and `GetAllStores` share, so a field added here is fetched
 * for a single store and again for each store of a list. The generated `StoreFragment`,
 * `StoreQuery` and `GetAllStoresQuery` types write these fields out, so they have to be
 * regenerated after a change here.
 */
import { gql } from '@/client/gql';
import type { Fragment } from '@/client/operations';
import type { StoreFragment } from '@/api/types.generated';

export const STORE_FRAGMENT: Fragment<StoreFragment> = gql`
  fragment StoreFragment on Store {
    id
    ecommerceId
    clubId
    clubOfferImage
    paymentReservation
    name
    active
    cnpj
    phone
    whatsapp
    slug
    logoMobile
    logo
    orderReview
    headOffice
    customCartObservation
    itemsObservation
    observationPaymentPickUp
    observationStepTimePickUp
    observationPaymentDelivery
    observationStepTimeDelivery
    validPhoneRequiredForOnlinePayment
    alternativeLabel
    useClearSale
    fingerprintClearsale
    externalSalesAllowed
    requireAddressOnReceipt
    notesFooter
    observationInProduct
    showProporcionalPrice
    requireConsumerDocOnReceipt
    blockSuspiciousUsers
    logisticType
    coordinates {
      lat
      lng
    }
    address {
      postalCode
      street
      neighborhood
      number
      complement
      city {
        id
        name
        state {
          name
          federativeUnit
        }
      }
    }
  }
`;
