import type { SnackBarKind } from '@/hooks/snackBarList';
import { translate } from '@/translations';
import { roundQuantity } from '@/utils/money';
import type { CartProduct } from './CartContext';

export interface Limit {
  /** The highest quantity that's allowed. */
  quantity: number;
  message: string;
  snackBarType: SnackBarKind;
}

/** A stock of 0 rejects any quantity; a sale limit of 0 means that there's none. */
export const limitsOf = ({ stock, limitSaleCart }: Partial<Pick<CartProduct, 'stock' | 'limitSaleCart'>>): Limit[] => [
  { quantity: stock ?? Infinity, message: translate('errors.product_out_of_stock'), snackBarType: 'danger' },
  {
    quantity: limitSaleCart && limitSaleCart > 0 ? limitSaleCart : Infinity,
    message: translate('errors.product_exceeds_sale_limit', { limit: limitSaleCart }),
    snackBarType: 'danger',
  },
];

/** Returns the first limit that this quantity exceeds. */
export const exceededLimit = (limits: Limit[], quantity: number) =>
  limits.find((limit) => roundQuantity(quantity) > limit.quantity);
