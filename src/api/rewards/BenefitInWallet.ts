/*
 * Loads the details of one coupon in the wallet: its conditions, the units and products it applies
 * to, and when it was activated or used. `COUPON_STATUS_QUERY` reads the same field with fewer
 * details.
 */
import { gql } from '@/client/gql';
import { queryHook, type Operation } from '@/client/operations';
import type { BenefitInWalletQuery, BenefitInWalletQueryVariables } from '@/api/types.generated';

export const BENEFIT_IN_WALLET_QUERY: Operation<BenefitInWalletQuery, BenefitInWalletQueryVariables> = gql`
  query BenefitInWallet($benefitInWalletId: String!) {
    benefitInWallet(id: $benefitInWalletId) {
      id
      appTitle
      expiresAt
      active
      value
      minimumValue
      minimumProducts
      units {
        name
      }
      products {
        name
      }
      activeAt
      consumedAt
    }
  }
`;

export const useBenefitInWalletQuery = queryHook(BENEFIT_IN_WALLET_QUERY);
