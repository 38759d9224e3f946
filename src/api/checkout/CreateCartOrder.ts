/*
 * Places the order for a store's cart and returns its id with the payment follow-up data, such as
 * a QR code or a redirect URL.
 */
import { gql } from '@/client/gql';
import { mutationHook, refusedUnless, type Operation } from '@/client/operations';
import type { CreateCartOrderMutation, CreateCartOrderMutationVariables } from '@/api/types.generated';

export const CREATE_CART_ORDER_MUTATION: Operation<CreateCartOrderMutation, CreateCartOrderMutationVariables> = gql`
  mutation CreateCartOrder(
    $storeId: ID!
    $sessionId: String!
    $card: CardInput
    $installments: Int
    $receiptDocumentNo: String
    $receiptAddress: String
    $tokenizedCard: TokenizedCardInput
    $paymentReservation: Boolean
    $alternativeLabel: Boolean
  ) {
    createCartOrder(
      storeId: $storeId
      sessionId: $sessionId
      card: $card
      installments: $installments
      receiptDocumentNo: $receiptDocumentNo
      receiptAddress: $receiptAddress
      tokenizedCard: $tokenizedCard
      paymentReservation: $paymentReservation
      alternativeLabel: $alternativeLabel
    ) {
      copyAndPasteLink
      message
      orderId
      qrcode
      redirectUrl
    }
  }
`;

/**
 * Flagged secret because the variables can hold card data. Unlike the mutations that save cart
 * choices, it isn't marked idempotent: creating an order twice is not the same as creating it
 * once.
 */
export const useCreateCartOrderMutation = mutationHook(CREATE_CART_ORDER_MUTATION, {
  secret: true,
  refusal: refusedUnless('success'),
});
