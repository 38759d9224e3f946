import type { EconomizometerItemsQuery } from '@/api/types.generated';
import { currency } from '@/utils/currency';
import { formatNumber } from '@/utils/formatNumber';
import { difference } from '@/utils/money';

export type PurchaseLine = NonNullable<EconomizometerItemsQuery['economizometerItems']>['items'][number];

/** Less than a cent doesn't count as a saving. */
export const savingOf = (discount: number | null) => (discount && discount >= 0.01 ? discount : 0);

export function lineTexts(line: Pick<PurchaseLine, 'num_items' | 'measure_unit' | 'total_value' | 'discount_value'>) {
  const { num_items, measure_unit, total_value } = line;
  const discount = line.discount_value ?? 0;
  return {
    quantity: `${formatNumber(num_items ?? 0)} ${measure_unit?.toLowerCase() ?? ''}`.trim(),
    discount: discount > 0 ? currency(discount) : undefined,
    before: discount > 0 ? currency(total_value) : undefined,
    paid: total_value ? currency(difference(total_value, discount)) : '-',
  };
}
