import { errorList, outcomeOf } from '@/client/errors';
import type { Cart } from '@/state/cart/CartContext';
import { heldLines, lineUnitPrice } from '@/state/cart/lines';
import { masks } from '@/utils/masks';
import type { CardRecords } from '../cardRecords';
import type { Step } from '../useCheckoutRoad';
import { summaryLines } from './summaryLines';

type Payment = Pick<Cart, 'paymentType' | 'onlinePaymentMethod'>;

/** The cart may still name an online method from an earlier choice. */
export const onlineMethodOf = (cart?: Payment | null) =>
  cart?.paymentType === 'ONLINE' ? cart.onlinePaymentMethod : null;

/** What the summary shows of a cart before it's ordered. */
export const agreedOn = (cart: Cart) => ({
  ...summaryLines(cart),
  total: cart.checkOutTotalValueWithShipping,
  lines: heldLines(cart).map((line) => [line.product.id, line.variant?.id, line.quantity, lineUnitPrice(line)]),
});

/** A card goes with the order only where it pays. */
export function cardVariables(cart: Payment, { cardResponse, tokenizedCard }: CardRecords) {
  const method = onlineMethodOf(cart);
  if (method !== 'CREDIT_CARD' && method !== 'DEBIT_CARD') return {};
  if (tokenizedCard) {
    const { id, securityCode, installments } = tokenizedCard;
    return { tokenizedCard: { id, securityCode }, installments };
  }
  if (!cardResponse) return {};
  const { card, installments } = cardResponse;
  const cardNumber = masks.onlyNumbers(card.cardNumber);
  return { card: { ...card, cardNumber, holderDocument: masks.onlyNumbers(card.holderDocument) }, installments };
}

const steps: Record<string, Step | undefined> = {
  ORDER_RETURN_TO_CART: 'cart',
  ORDER_RETURN_TO_SCHEDULE_DELIVERY: 'checkout',
  ORDER_RETURN_TO_PAYMENT: 'checkout_payment_method',
  ORDER_RETURN_TO_RESUME: 'checkout_summary',
};

/** What a failed order asks for: a step that must be done again, or words for the shopper, perhaps about the card. */
export function readRefusal(error: unknown): { step?: Step; message?: string; isAboutCard?: boolean } {
  const [first] = errorList(error);
  const code = first?.extensions?.exception?.code;
  // The words of an error without a code aren't for her.
  if (!code) return { message: outcomeOf(error) === 'refused' ? first?.message : undefined };
  if (steps[code]) return { step: steps[code] };
  return { message: first.message, isAboutCard: first.message.toLowerCase().includes('cartão') };
}
