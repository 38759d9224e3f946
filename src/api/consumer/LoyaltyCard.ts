/*
 * Fetches the URL of the loyalty card for an operating system.
 */
import { gql } from '@/client/gql';
import { lazyQueryHook, queryHook, type Operation } from '@/client/operations';
import type { LoyaltyCardQuery, LoyaltyCardQueryVariables } from '@/api/types.generated';

/**
 * Callers pass `deviceOsType`, while the schema's argument is spelled `deviceOSType`; the two must
 * not be swapped.
 */
export const LOYALTY_CARD_QUERY: Operation<LoyaltyCardQuery, LoyaltyCardQueryVariables> = gql`
  query LoyaltyCard($deviceOsType: OperatingSystemType!) {
    loyaltyCard(deviceOSType: $deviceOsType) {
      url
    }
  }
`;

export const useLoyaltyCardQuery = queryHook(LOYALTY_CARD_QUERY, { secret: true });
/**
 * Needs the same `secret` option as the plain hook.
 */
export const useLoyaltyCardLazyQuery = lazyQueryHook(LOYALTY_CARD_QUERY, { secret: true });
