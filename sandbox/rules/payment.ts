/*
 * Handles how a cart is paid: it lists the methods and saved cards, records the shopper's choice
 * on the open cart and checks cards. It also builds Pix codes and masks card numbers, which the
 * order rules use too. A chosen method is stored in `cart.payment`, online or upon delivery, so a
 * later choice replaces an earlier one. Refusals are returned as messages instead of being thrown.
 */
import { randomUUID } from 'node:crypto';
import { isDeepStrictEqual } from 'node:util';

import { offlineMethods, onlineMethods, refusedCard } from '../data/checkout';
import type { Context, Domain } from '../domain';
import type {
  MutationRemoveConsumerCardArgs,
  MutationSaveCartOfflinePaymentMethodArgs,
  MutationSaveCartOnlinePaymentMethodArgs,
  MutationSaveCartRemarksArgs,
  MutationValidateCartCardArgs,
} from '../types.generated';
import { openCart, success } from './cart';
import { totalsOf } from './cartResponse';

const digits = (text: string) => text.replace(/\D/g, '');

/** Returns the only part of a card number that may be stored. */
export const lastDigits = (cardNumber: string) => digits(cardNumber).slice(-4);
export const masked = (lastFour: string) => `**** **** **** ${lastFour}`;

/**
 * Spaces and dashes in the entered number don't matter, as only its digits are compared.
 */
export const isRefused = ({ cardNumber }: { cardNumber: string }) => digits(cardNumber) === refusedCard;
export const cardRefusal = 'O banco recusou este cartão. Confira os dados ou use outro.';

/**
 * The first matching prefix decides. A number starting with 55 is a Mastercard, and one that fits
 * no entry falls back to Elo in `brandOf`.
 */
const brands: [prefix: RegExp, brand: string][] = [
  [/^4/, 'Visa'],
  [/^(5[1-5]|2[2-7])/, 'Mastercard'],
  [/^3[47]/, 'Amex'],
  [/^3[068]/, 'Diners'],
  [/^6062/, 'Hipercard'],
];
export const brandOf = (cardNumber: string) => brands.find(([prefix]) => prefix.test(digits(cardNumber)))?.[1] ?? 'Elo';

/**
 * Writes the id, the length in two digits and the value: `field('58', 'BR')` gives `5802BR`. A
 * value may have at most 99 characters, since a longer length would need a third digit.
 */
const field = (id: string, value: string) => `${id}${String(value.length).padStart(2, '0')}${value}`;

/** Returns the CRC-16/CCITT-FALSE of a text as four hexadecimal digits. */
export function checksum(text: string) {
  let crc = 0xffff;
  for (const byte of Buffer.from(text)) {
    // The register has 16 bits, so each byte enters at its upper half.
    crc ^= byte << 8;
    // Moves one bit out at the top and, if it was set, applies the polynomial 0x1021. The mask is
    // needed because JavaScript shifts work on 32 bits.
    for (let bit = 0; bit < 8; bit++) crc = ((crc << 1) ^ (crc & 0x8000 ? 0x1021 : 0)) & 0xffff;
  }
  // Small results need their leading zeros, as the Pix field declares a length of exactly four.
  return crc.toString(16).toUpperCase().padStart(4, '0');
}

/**
 * Returns a valid Pix code with a key that belongs to nobody. The checksum also covers the id and length of its own
 * field.
 */
export function pixCode(total: number) {
  // `63` is the id of the checksum field and `04` its length. Both must be in place before the
  // checksum is computed.
  const code = `${pixFields(total)}6304`;
  return code + checksum(code);
}

/**
 * `total` is in cents: 12345 becomes `123.45`, hence `5406123.45`. Fields 26 and 62 contain fields
 * of their own, which are built first so that the outer length covers them.
 */
const pixFields = (total: number) =>
  field('00', '01') +
  field('26', field('00', 'br.gov.bcb.pix') + field('01', 'pix@example.com')) +
  field('52', '0000') +
  field('53', '986') +
  field('54', (total / 100).toFixed(2)) +
  field('58', 'BR') +
  field('59', 'MERCADO VILA') +
  field('60', 'SANTA AURORA') +
  field('62', field('05', '***'));

export const cardsOf = ({ state, shopper }: Context) => {
  const { id } = shopper();
  return state.savedCards.filter(({ personId }) => personId === id);
};

export const payment: Domain = {
  queries: {
    cartOnlinePaymentMethods: (_, context) => ({
      paymentMethods: onlineMethods.map(({ method, ...rest }) => ({
        ...rest,
        name: method.toLowerCase(),
        paymentBeforeOrder: false,
      })),
      savedCards: cardsOf(context).map(({ lastDigits, ...card }) => ({
        ...card,
        cardNumber: masked(lastDigits),
        image: null,
      })),
    }),
    cartOfflinePaymentMethods: () => ({ paymentMethods: offlineMethods }),
  },
  mutations: {
    saveCartOnlinePaymentMethod: (args: MutationSaveCartOnlinePaymentMethodArgs, context) => {
      // An unknown id ends here, before the cart is opened or changed.
      const method = onlineMethods.find(({ id }) => id === args.paymentMethodId)?.method;
      if (!method) return { message: 'Esta forma de pagamento não está mais disponível.' };
      openCart(context, args.storeId).payment = { type: 'ONLINE', method };
      return success;
    },
    saveCartOfflinePaymentMethod: (args: MutationSaveCartOfflinePaymentMethodArgs, context) => {
      const cart = openCart(context, args.storeId);
      const method = offlineMethods.find(({ id }) => id === args.paymentMethodId);
      if (!method) return { message: 'Esta forma de pagamento não está mais disponível.' };
      // The amount arrives in reais and is kept in cents, with 0 for no change. If the total is
      // 6230, an amount of 50 becomes 5000 and is refused, while exactly 62.30 passes.
      const changeFor = method.acceptChange ? Math.round(args.changeFor * 100) : 0;
      if (changeFor && changeFor < totalsOf(context.state, cart).total)
        return { message: 'O valor para troco é menor que o total.' };
      cart.payment = { type: 'UPON_DELIVERY', name: method.name, changeFor };
      return success;
    },
    /** With `saveCard`, stores the card's last digits, brand and expiry date; never its number or security code. */
    validateCartCard: ({ card, saveCard }: MutationValidateCartCardArgs, { state, shopper }) => {
      const { id: personId } = shopper();
      // A missing card gets the same answer as a refused one.
      if (!card || isRefused(card)) return { code: 'INVALID', message: cardRefusal };
      const newCard = {
        personId,
        brand: brandOf(card.cardNumber),
        lastDigits: lastDigits(card.cardNumber),
        expirationDate: `${String(card.expiryMonth).padStart(2, '0')}/${card.expiryYear}`,
      };
      // The random id is left out of the comparison, or no card would ever match. A card counts as
      // saved if the person, brand, last four digits and expiry date are all equal.
      const isSaved = state.savedCards.some(({ id: _, ...each }) => isDeepStrictEqual(each, newCard));
      if (saveCard && !isSaved) state.savedCards.push({ id: randomUUID(), ...newCard });
      return { code: 'VALID', message: null };
    },
    removeConsumerCard: ({ tokenCreditCardId }: MutationRemoveConsumerCardArgs, context) => {
      // The search covers the shopper's own cards only. For any other id `card` is undefined, the
      // filter removes nothing and the answer is the same.
      const card = cardsOf(context).find(({ id }) => id === tokenCreditCardId);
      context.state.savedCards = context.state.savedCards.filter((each) => each !== card);
      return { message: 'deleted' };
    },
    saveCartRemarks: ({ storeId, remarks }: MutationSaveCartRemarksArgs, context) => {
      openCart(context, storeId).remarks = remarks;
      return success;
    },
  },
};
