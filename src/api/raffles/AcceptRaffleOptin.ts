/*
 * Records that the user accepts to take part in a raffle. The answer holds just the raffle's
 * `_id`, so the new value of `is_optin_accepted` has to come from a query.
 */
import { gql } from '@/client/gql';
import { mutationHook, neverRefused, type Operation } from '@/client/operations';
import type { AcceptRaffleOptinMutation, AcceptRaffleOptinMutationVariables } from '@/api/types.generated';

export const ACCEPT_RAFFLE_OPTIN_MUTATION: Operation<AcceptRaffleOptinMutation, AcceptRaffleOptinMutationVariables> =
  gql`
    mutation AcceptRaffleOptin($raffleId: ID!, $imei: String) {
      acceptRaffleOptin(raffleId: $raffleId, imei: $imei) {
        _id
      }
    }
  `;

export const useAcceptRaffleOptinMutation = mutationHook(ACCEPT_RAFFLE_OPTIN_MUTATION, { refusal: neverRefused });
