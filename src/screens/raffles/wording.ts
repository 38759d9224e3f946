/*
 * Turns raffle data into the texts that the screens show. Each function is pure apart from the
 * translations: it picks a key from the rule's fields and fills in amounts and limits.
 */
import { RaffleType } from '@/api/enums.generated';
import type { RaffleFragment, RaffleProductGroupFragment } from '@/api/types.generated';
import { keyFromData, translate } from '@/translations';
import { currency } from '@/utils/currency';

/** Groups the digits, unless it's a text that is formatted already, such as "04.012345/2024". */
export function registerNumber(number?: string | number | null) {
  const text = String(number ?? '');
  // Leading zeros go first, then a dot is put before each group of three counted from the end:
  // "0012345" becomes "12345" and then "12.345". A text of zeros keeps its last one.
  return /^\d+$/.test(text) ? text.replace(/^0+(?=\d)/, '').replace(/\B(?=(\d{3})+$)/g, '.') : text;
}

type RaffleRules = Pick<RaffleFragment, 'max_numbers_per_coupon'> & {
  rules: Pick<
    NonNullable<RaffleFragment['rules']>,
    'type' | 'acceleration_operation' | 'acceleration_value' | 'value'
  > | null;
};

/**
 * The suffix becomes part of a translation key, so a new one needs its own text. Any operation but
 * MULTIPLY, null included, counts as adding.
 */
function variantOf({ rules, max_numbers_per_coupon: max }: RaffleRules) {
  if (rules?.type === 'BY_COUPON_TOTAL_VALUE_ACCELERATOR_PRODUCT') {
    if (rules.acceleration_operation !== 'MULTIPLY') return '_add';
    return rules.acceleration_value === 1 ? '_multiply_individual' : '_multiply';
  }
  if (rules?.type === 'BY_COUPON_TOTAL_VALUE' && max) return max === 1 ? '_individual' : '_numbers_per_coupon';
  return '';
}

export function howToParticipate(raffle: RaffleRules) {
  const { rules, max_numbers_per_coupon } = raffle;
  // The back end may send types that are newer than this app.
  if (!rules || !Object.hasOwn(RaffleType, rules.type)) return '';
  // BY_COUPON_TOTAL_VALUE with a limit of 4 gives the key ending in
  // "by_coupon_total_value_numbers_per_coupon".
  return translate(
    keyFromData(`screen.raffle.rules.how_to_participate.messages.${rules.type.toLowerCase()}${variantOf(raffle)}`),
    {
      value: rules.type === 'BY_SELECTED_ITEMS_QUANTITY' ? rules.value : currency(rules.value),
      acceleration_value: rules.acceleration_value,
      max_numbers_per_coupon,
    },
  );
}

type Chances = Pick<RaffleProductGroupFragment, 'acceleration_value' | 'trigger_value' | 'max_per_coupon_value'>;

export function getGroupFooterText({ acceleration_value: count, trigger_value, max_per_coupon_value: max }: Chances) {
  const chances = translate('screen.raffle_products_group_products.extra_chances', {
    count,
    value: currency(trigger_value),
  });
  // A limit that is null or 0 leaves out the second line.
  return max
    ? `${chances}\n${translate('screen.raffle_products_group_products.max_extra_chances', { count: max })}`
    : chances;
}
