import type { PropsWithChildren } from 'react';
import type { Charges } from '@/components/cart/Totalizer/cartRows';
import type { Cart } from '@/state/cart/CartContext';
import { requiredContext } from '@/utils/requiredContext';
import { orderTotal, runningTotal } from './totals';

interface CheckoutProps {
  cart?: Cart | null;
  charges: Charges;
  /** Shows the back end's total instead of one that's calculated here. */
  showTotal?: boolean;
}

export const [CheckoutContext, useCheckout] = requiredContext<CheckoutProps & { total: number }>('CheckoutProvider');

/** The amounts of one checkout step. Each step has its own provider. */
export function CheckoutProvider({ cart, charges, showTotal, children }: PropsWithChildren<CheckoutProps>) {
  const total = showTotal ? orderTotal(cart, charges) : runningTotal(cart, charges);
  return <CheckoutContext value={{ cart, charges, showTotal, total }}>{children}</CheckoutContext>;
}
