/*
 * Loads the company-wide settings: contact and social addresses, logos, app links, analytics and
 * chat scripts, and store options. It takes no variables.
 */
import { gql } from '@/client/gql';
import { lazyQueryHook, queryHook, type Operation } from '@/client/operations';
import type { CompanyQuery, CompanyQueryVariables } from '@/api/types.generated';

/**
 * googleApiKey and googleApiKeyWeb are separate fields, so web code must pick its own. Contact
 * phone numbers are not selected here; the company contacts query has them.
 */
export const COMPANY_QUERY: Operation<CompanyQuery, CompanyQueryVariables> = gql`
  query Company {
    company {
      domain
      contactEmail
      numberOfActiveStores
      filterByGeoLocalization
      hasStoresWithDelivery
      hasStoresWithPickUp
      googleApiKey
      googleApiKeyWeb
      useGooglePlaces
      scriptAnalytics
      scriptFacebookPixel
      scriptChat
      logoMobile
      logo
      favicon
      linkAppAndroid
      linkAppIos
      facebookAddress
      twitterAddress
      youtubeAddress
      instagramAddress
      productObservationTag
      thresholdProductExpiration
      skipInitialStep
      phygitalDomain
    }
  }
`;

export const useCompanyQuery = queryHook(COMPANY_QUERY);
export const useCompanyLazyQuery = lazyQueryHook(COMPANY_QUERY);
