/*
 * Activates a sale by its id. It is marked idempotent, so it must stay harmless to send twice.
 */
import { gql } from '@/client/gql';
import { mutationHook, type Operation } from '@/client/operations';
import type { ActivateSaleMutation, ActivateSaleMutationVariables } from '@/api/types.generated';

/**
 * The result is a bare value, so there are no fields to select.
 */
export const ACTIVATE_SALE_MUTATION: Operation<ActivateSaleMutation, ActivateSaleMutationVariables> = gql`
  mutation ActivateSale($id: ID!) {
    activateSale(_id: $id)
  }
`;

export const useActivateSaleMutation = mutationHook(ACTIVATE_SALE_MUTATION, { idempotent: true });
