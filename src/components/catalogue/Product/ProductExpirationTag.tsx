import { Tag } from '@/components/Tag/Tag';
import { useApp } from '@/state/app/AppContext';
import { translate } from '@/translations';
import { expiryOf } from './wording';

interface ProductExpirationTagProps {
  date?: string | null;
  qtInCart?: number;
  type: 'card' | 'detail';
}

/**
 * Shows the expiry date, in red if it's near. On a card it makes room for the stepper's bar once the product is in the
 * cart.
 */
export function ProductExpirationTag({ date, qtInCart = 0, type }: ProductExpirationTagProps) {
  const threshold = useApp().company?.thresholdProductExpiration ?? 0;
  const expiry = expiryOf(date);
  if (!expiry || (type === 'card' && qtInCart > 0)) return null;

  const isNear = expiry.daysLeft <= threshold;
  return (
    <Tag size={type === 'card' ? 'xs' : 'sm'} {...(isNear && { bgColor: 'danger.color', color: 'white' })}>
      {translate('component.product_expiration_tag.tag', { date: expiry.date })}
    </Tag>
  );
}
