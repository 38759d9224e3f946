import type { CartProduct, Variant } from '@/state/cart/CartContext';
import { getPercentagePrice } from '@/state/cart/prices';
import { translate } from '@/translations';
import { currency } from '@/utils/currency';

/** Returns the quantity limits of a club sale; 0 means none. `kind` is part of the translation keys of their texts. */
export function clubBounds(clubSale: CartProduct['clubSale']) {
  const { minimunQuantity: minUnits, maximunQuantity: maxUnits } = clubSale ?? {};
  if (!minUnits && !maxUnits) return null;
  const kind = minUnits && maxUnits ? 'mix_max_units' : minUnits ? 'min_units' : 'max_units';
  return { kind, units: { minUnits, maxUnits } } as const;
}

/** Returns a text for each special price, with the quantities that it applies to. */
export function specialPriceTexts({ wholesale, clubSale, unitOfMeasurement }: CartProduct, variant: Variant | null) {
  const measure = unitOfMeasurement?.abbreviation || 'UN';
  const formatPrice = (price?: number | null) => currency(getPercentagePrice(price, variant));
  const tier = wholesale?.[0];
  const bounds = clubBounds(clubSale);
  const texts = [];
  if (tier?.minimunQuantity) {
    const values = { price: formatPrice(tier.price), minimunQuantity: tier.minimunQuantity, measure };
    texts.push(translate('screen.product_details.wholesale_price_description', values));
  }
  if (bounds) {
    const values = { price: formatPrice(clubSale?.priceWithDiscount), ...bounds.units, measure };
    texts.push(translate(`screen.product_details.club_sale.${bounds.kind}`, values));
  }
  return texts;
}

const DAY = 24 * 60 * 60 * 1000;

/**
 * Returns the expiry date as the back end wrote it, whatever the time zone, and the days left; null once it has passed.
 * It's parsed by hand, so that the shop's home needn't load date-fns.
 */
export function expiryOf(date: string | null | undefined, today = new Date()) {
  const [, year, month, day] = /^(\d{4})-(\d\d)-(\d\d)/.exec(date ?? '') ?? [];
  if (!year) return null;
  const midnight = Date.UTC(today.getFullYear(), today.getMonth(), today.getDate());
  const daysLeft = (Date.UTC(Number(year), Number(month) - 1, Number(day)) - midnight) / DAY;
  return daysLeft < 0 ? null : { daysLeft, date: `${day}/${month}/${year.slice(2)}` };
}
