import type { CartProduct, Variant } from '@/state/cart/CartContext';
import { getPercentagePrice } from '@/state/cart/prices';
import { translate } from '@/translations';
import { currency } from '@/utils/currency';

/** The quantity limits of a club sale. `kind` says which of them there are, and names the texts. 0 means no limit. */
export function clubBounds(clubSale: CartProduct['clubSale']) {
  const { minimunQuantity: minUnits, maximunQuantity: maxUnits } = clubSale ?? {};
  if (!minUnits && !maxUnits) return null;
  const kind = minUnits && maxUnits ? 'mix_max_units' : minUnits ? 'min_units' : 'max_units';
  return { kind, units: { minUnits, maxUnits } } as const;
}

/** The texts of the special prices: from which quantity on, or up to which, they apply. */
export function specialPriceTexts({ wholesale, clubSale, unitOfMeasurement }: CartProduct, variant: Variant | null) {
  const measure = unitOfMeasurement?.abbreviation || 'UN';
  const money = (price?: number | null) => currency(getPercentagePrice(price, variant));
  const tier = wholesale?.[0];
  const bounds = clubBounds(clubSale);
  const texts = [];
  if (tier?.minimunQuantity) {
    const values = { price: money(tier.price), minimunQuantity: tier.minimunQuantity, measure };
    texts.push(translate('screen.product_details.wholesale_price_description', values));
  }
  if (bounds) {
    const values = { price: money(clubSale?.priceWithDiscount), ...bounds.units, measure };
    texts.push(translate(`screen.product_details.club_sale.${bounds.kind}`, values));
  }
  return texts;
}

const DAY = 24 * 60 * 60 * 1000;

/**
 * The date as it's written, whatever the time zone; null once it has passed. Parsed by hand, so that the shop's home
 * needn't load date-fns.
 */
export function expiryOf(date: string | null | undefined, today = new Date()) {
  const [, year, month, day] = /^(\d{4})-(\d\d)-(\d\d)/.exec(date ?? '') ?? [];
  if (!year) return null;
  const midnight = Date.UTC(today.getFullYear(), today.getMonth(), today.getDate());
  const daysLeft = (Date.UTC(Number(year), Number(month) - 1, Number(day)) - midnight) / DAY;
  return daysLeft < 0 ? null : { daysLeft, date: `${day}/${month}/${year.slice(2)}` };
}
