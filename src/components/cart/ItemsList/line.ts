import { currency } from '@/utils/currency';
import { times } from '@/utils/money';

interface Product {
  name?: string | null;
  image?: string | null;
  unitOfMeasurement?: { abbreviation?: string | null } | null;
}
interface Amounts {
  quantity: number;
  /** The price of one unit, in reais. */
  price: number;
  product?: Product | null;
}
type OrderLine = Amounts & { __typename: 'OrderItem'; name?: string | null; variant?: string | null };
type CartLine = Amounts & { __typename?: 'CartItem'; variant?: { name?: string | null } | null };

/** A line of an order or of a cart. */
export type ListedLine = OrderLine | CartLine;

/** Returns the texts of a line. An order keeps the names from the time of purchase. */
export function textsOf(line: ListedLine) {
  const isOrdered = line.__typename === 'OrderItem';
  const unit = line.product?.unitOfMeasurement?.abbreviation ?? '';
  return {
    name: isOrdered ? line.name : line.product?.name,
    variant: (isOrdered ? line.variant : line.variant?.name) ?? '',
    unit,
    quantity: `${line.quantity}${unit}`,
    price: currency(line.price),
    subtotal: currency(times(line.price, line.quantity)),
  };
}
