/*
 * Sends an address to the back end for geocoding and returns the resolved address with metadata.
 * Failures can come back as data in `errors`, next to a null `address`, so a mutation that
 * completes has not necessarily found a place.
 */
import { gql } from '@/client/gql';
import { mutationHook, type Operation } from '@/client/operations';
import type { AppGeocodeMutation, AppGeocodeMutationVariables } from '@/api/types.generated';

export const APP_GEO_CODE_MUTATION: Operation<AppGeocodeMutation, AppGeocodeMutationVariables> = gql`
  mutation AppGeocode($appGeocodeInput: AppGeocodeInput!) {
    appGeocode(appGeocodeInput: $appGeocodeInput) {
      address {
        street
        streetId
        number
        neighborhood
        neighborhoodId
        city
        cityId
        state
        stateCode
        stateId
        country
        countryCode
        countryId
        postalCode
        lat
        lng
        formattedAddress
      }
      errors {
        errorType
        providerErrors {
          message
          providerName
        }
        message
      }
      metaInformation {
        origin
        providerName
      }
      hashId
    }
  }
`;

/**
 * The variables can carry a `googleKey` under `options.secretKeys`, so keep the `secret` option.
 */
export const useGeoCodeMutation = mutationHook(APP_GEO_CODE_MUTATION, { secret: true });
