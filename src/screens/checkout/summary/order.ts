import { errorList, outcomeOf } from '@/client/errors';
import type { Cart } from '@/state/cart/CartContext';
import { lineUnitPrice, nonEmptyLines } from '@/state/cart/lines';
import { masks } from '@/utils/masks';
import { toCents } from '@/utils/money';
import type { CardRecords } from '../cardRecords';
import type { Step } from '../useCheckoutNavigation';
import { summaryLines } from './summaryLines';

type Payment = Pick<Cart, 'paymentType' | 'onlinePaymentMethod'>;

/** A cart that's paid on delivery may still name an online method from an earlier choice. */
export const onlineMethodOf = (cart?: Payment | null) =>
  cart?.paymentType === 'UPON_DELIVERY' ? null : cart?.onlinePaymentMethod;

/** Returns what the summary shows of a cart, to compare two versions of it. */
export const summaryContent = (cart: Cart) => ({
  ...summaryLines(cart),
  // In cents, because the back end may sum up the lines in another order each time.
  total: toCents(cart.checkOutTotalValueWithShipping),
  // Sorted, because the back end may return the lines in another order each time.
  lines: nonEmptyLines(cart)
    .map((line) => [line.product.id, line.variant?.id, line.quantity, lineUnitPrice(line)].join())
    .sort(),
});

/** Returns the card for the order. The cart may name it otherwise, such as PAGSEGURO. */
export function cardVariables(
  { paymentType, onlinePaymentMethod }: Payment,
  { cardResponse, tokenizedCard }: CardRecords,
) {
  if (paymentType === 'UPON_DELIVERY' || onlinePaymentMethod === 'PIX') return {};
  if (tokenizedCard) {
    const { id, securityCode, installments } = tokenizedCard;
    return { tokenizedCard: { id, securityCode }, installments };
  }
  if (!cardResponse) return {};
  const { card, installments } = cardResponse;
  const cardNumber = masks.onlyNumbers(card.cardNumber);
  return { card: { ...card, cardNumber, holderDocument: masks.onlyNumbers(card.holderDocument) }, installments };
}

const stepByCode: Record<string, Step | undefined> = {
  ORDER_RETURN_TO_CART: 'cart',
  ORDER_RETURN_TO_SCHEDULE_DELIVERY: 'checkout',
  ORDER_RETURN_TO_PAYMENT: 'checkout_payment_method',
  ORDER_RETURN_TO_RESUME: 'checkout_summary',
};

/** Returns what follows from a failed order: a step to repeat, or a message for the shopper, perhaps about the card. */
export function readOrderError(error: unknown): { step?: Step; message?: string; isAboutCard?: boolean } {
  const [first] = errorList(error);
  const code = first?.extensions?.exception?.code;
  // Without a code, only the message of a refusal is meant for the shopper.
  if (!code) return { message: outcomeOf(error) === 'refused' ? first?.message : undefined };
  if (stepByCode[code]) return { step: stepByCode[code] };
  return { message: first.message, isAboutCard: first.message.toLowerCase().includes('cartão') };
}
