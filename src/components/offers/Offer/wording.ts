import { isValid } from 'date-fns/isValid';
import { lightFormat } from 'date-fns/lightFormat';
import { parseISO } from 'date-fns/parseISO';
import { ProductType, SalesType } from '@/api/enums.generated';
import { translate, type TranslationKey } from '@/translations';
import { currency } from '@/utils/currency';
import { formatNumber } from '@/utils/formatNumber';
import { cardTypeOf, hasDiscount, type OfferCardType, type OfferRecord } from './cardType';

const headers: Record<OfferCardType, TranslationKey> = {
  RegularDiscount: 'component.club.offer.header.discount_percentage',
  PercentageDiscount: 'component.club.offer.header.discount_percentage',
  DiscountWithMinimum: 'component.club.offer.header.discount_with_minimum_other',
  TakePay: 'component.club.offer.header.takepay',
  Combo: 'component.club.offer.header.combo',
  PointsOnly: 'component.club.offer.header.points',
  PointsWithPriceOne: 'component.club.offer.header.points',
  CashbackOnly: 'component.club.offer.header.cashback',
  CashbackWithPriceOne: 'component.club.offer.header.cashback',
  Generic: 'component.club.offer.header.generic',
};

/** Drops the fraction of a percentage, so that nobody is promised more than they get. */
const wholePercent = (percentage: number | null) => Math.trunc(percentage ?? 0);

/** Returns the kind of offer in a word or two. */
export function headerText(offer: OfferRecord) {
  const cardType = cardTypeOf(offer);
  const hasMinimumOfOne = cardType === 'DiscountWithMinimum' && offer.minimum_per_client === 1;
  return translate(
    hasMinimumOfOne ? 'component.club.offer.header.discount_with_minimum_one' : headers[cardType],
    // Not all of the app's own texts use these values, but a retailer's may.
    {
      value: wholePercent(offer.discount_percentage),
      min: offer.minimum_per_client,
      take: offer.take,
      pay: offer.pay,
    },
  );
}

/** Returns what the offer gives besides its price, or the name of a combo; empty if there's only a price. */
export function benefitText(offer: OfferRecord) {
  const { take, pay, cashback_percentage, cashback_absolute } = offer;
  switch (cardTypeOf(offer)) {
    case 'TakePay':
      return translate('component.club.offer.box_text.takepay', { take, pay });
    case 'Combo':
      return offer.name ?? '';
    case 'PercentageDiscount': {
      const value = wholePercent(offer.discount_percentage);
      return value ? translate('component.club.offer.box_text.discount_percentage', { value }) : '';
    }
    case 'PointsOnly':
    case 'PointsWithPriceOne':
      return translate('component.club.offer.box_text.points', { value: wholePercent(offer.additional_points_rate) });
    case 'CashbackOnly':
    case 'CashbackWithPriceOne':
      return cashback_percentage
        ? translate('component.club.offer.box_text.cashback_percentage', { value: `${cashback_percentage}%` })
        : translate('component.club.offer.box_text.cashback', { value: currency(cashback_absolute) });
    default:
      return '';
  }
}

/** Returns the price to pay and its discount; null for an offer without a price. */
export function priceOf(offer: Pick<OfferRecord, 'price' | 'discounted_price' | 'discount_percentage'>) {
  if (!offer.price) return null;
  const percentage = hasDiscount(offer) ? wholePercent(offer.discount_percentage) : 0;
  return {
    price: currency(offer.discounted_price || offer.price),
    discount: percentage > 0 ? { percentage, formerPrice: currency(offer.price) } : null,
  };
}

/** "Ativado 20/12 às 14:05" */
export function activationText(activatedAt: string | null) {
  const text = translate('screen.club_offers_activatable.activated_discount');
  // Without `dateHelper`, whose patterns and locales the first screen would have to load.
  const time = parseISO(activatedAt ?? '');
  return isValid(time) ? `${text} ${lightFormat(time, "dd/MM 'às' HH:mm")}` : text;
}

type LimitFields = Pick<OfferRecord, 'type' | 'minimum_per_client' | 'maximum_per_client' | 'take'>;

/** 0 means no limit. A minimum of 1 isn't a limit, since everybody buys at least one. */
function limitsOf({ type, minimum_per_client, maximum_per_client, take }: LimitFields) {
  const sets = type === SalesType.takepay ? (take ?? 1) : 1;
  const [minimum, maximum] = [minimum_per_client ?? 0, (maximum_per_client ?? 0) * sets];
  return { minimum: minimum > 1 ? minimum : 0, maximum: maximum > 0 ? maximum : 0 };
}

function limitsText(offer: LimitFields, length: 'long' | 'short') {
  const { minimum, maximum } = limitsOf(offer);
  return [
    minimum && translate(`component.club.offer.limit_text.min_${length}`, { value: minimum }),
    maximum && translate(`component.club.offer.limit_text.max_${length}`, { value: maximum }),
  ]
    .filter(Boolean)
    .join(' | ');
}

const byDocument = () => translate('component.club.offer.limit_text.by_document');

/** "Mínimo 2 | Máximo 5 por CPF *" */
export function cardLimitText(offer: LimitFields, length: 'long' | 'short' = 'long') {
  const limits = limitsText(offer, length);
  return limits && `${limits} ${byDocument()} *`;
}

/** "Mínimo 2 | Máximo 5 unidades por CPF" */
export function detailsLimitText(offer: LimitFields & Pick<OfferRecord, 'product_type'>) {
  const limits = limitsText(offer, 'long');
  const { minimum, maximum } = limitsOf(offer);
  const measure = translate(`component.club.offer.product_measure.${offer.product_type ?? ProductType.UNIT}`);
  const plural = minimum > 1 || maximum > 1 ? 's' : '';
  return limits && `${limits} ${measure.toLowerCase()}${plural} ${byDocument()}`;
}

/** "100 Gramas por R$ 2,50" */
export function proportionalPrice({ processing_units: units }: Pick<OfferRecord, 'processing_units'>) {
  const { proportional_amount: amount, proportional_unit: unit, relative_price: price } = units ?? {};
  if (!amount || !unit || !price) return '';
  return `${formatNumber(amount)} ${unit.charAt(0).toUpperCase()}${unit.slice(1).toLowerCase()} por ${currency(price)}`;
}

/** "31/03": a day of the calendar, the same in every time zone. */
export const dayAndMonth = (day: string) => day.slice(0, 10).split('-').reverse().slice(0, 2).join('/');

export const nameOf = ({ name }: Pick<OfferRecord, 'name'>) => name?.trim() ?? '';
