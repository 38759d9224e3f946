/*
 * Builds the sandbox's order history, all of it for one person, from compact rows. `orderState`
 * joins the hand-written rows with the generated older ones, and `order` expands each of them: it
 * prices the lines with `line`, derives fee and freight from their sum, then lets the row's
 * overrides replace the defaults. A row's position determines its order number, so the sequence of
 * the rows matters.
 */
import { subMinutes } from 'date-fns';

import { day, dayAt } from '../dates';
import { freightOf, percent, sumOf, unitPrice } from '../rules/prices';
import type { CartDeliveryType, CartOnlinePaymentMethod, OrderStatus } from '../types.generated';
import { serviceCharges, shippingMethods } from './checkout';
import { ids } from './people';
import { findProduct, productIds, products, type ProductRecord } from './products';

export type OrderLine = {
  productId: string;
  /** The product's name when it was ordered. */
  name: string;
  /**
   * Null, together with `variant`, for a product that has no variants.
   */
  variantId: string | null;
  variant: string | null;
  /**
   * Kilograms for products sold by weight, so it can be a fraction such as 1.2.
   */
  quantity: number;
  /** Per unit, after all discounts. */
  price: number;
  acceptSimilar: boolean;
  remarks: string | null;
};

/** Amounts are whole cents. */
export type OrderRecord = {
  id: string;
  personId: string;
  /** The store's `ecommerceId`. */
  storeId: string;
  status: OrderStatus;
  /** Whether it's still under way. */
  active: boolean;
  createdDate: string;
  /**
   * Doesn't imply the status `CANCELED`: an order that is `UNDER_ANALYSIS` has one too.
   */
  cancellation: { reason: string; date: string } | null;
  review: { grade: number; comment: string } | null;
  deliveryType: CartDeliveryType;
  shippingType: string | null;
  address: string | null;
  date: string;
  from: string;
  to: string;
  rescheduled: boolean;
  receiverName: string | null;
  remarks: string | null;
  receiptDocumentNo: string | null;
  alternativeLabel: string | null;
  lines: OrderLine[];
  fee: number;
  shippingCost: number;
  scheduleCost: number;
  /**
   * 0 unless a row sets it. The 1476 of one row is a tenth of its lines at list price: 3 × 3990 +
   * 2790 = 14760. It's written out, so it doesn't follow a change of those prices or quantities.
   */
  reservation: number;
  coupon: { name: string; value: number; shippingFree: boolean } | null;
  /**
   * Exactly one of `online` and `offline` is set. The default is a card paid online; whatever
   * fills `offline` has to null this one as well.
   */
  online: { payment: CartOnlinePaymentMethod; cardBrand?: string; lastDigits?: string } | null;
  offline: { payment: string; change: number | null } | null;
};

/** Nothing happens to an order after these. */
export const finalStatuses: OrderStatus[] = ['DELIVERED', 'CANCELED', 'DENIED', 'REFUNDED'];

type Quantities = Partial<Record<keyof typeof productIds, number>>;
/**
 * For a status that isn't final, `daysAgo` counts forward to the delivery day. `[5, 'DELIVERED']`
 * was due 5 days ago and created 6 days ago; `[1, 'PACKED']` is due tomorrow and was created 2
 * days ago.
 */
type Row = [daysAgo: number, status: OrderStatus, quantities: Quantities, overrides?: Partial<OrderRecord>];

/**
 * Replaces the delivery defaults of `order` as a group: without the nulls a pick-up would keep an
 * address and a shipping method, and without the 0 it would be charged freight.
 */
const pickUp = {
  deliveryType: 'PICK_UP',
  shippingType: null,
  address: null,
  shippingCost: 0,
  scheduleCost: 190,
} as const;
const cash = { online: null, offline: { payment: 'Dinheiro', change: 20000 } };
const cardMachine = { online: null, offline: { payment: 'Cartão na maquininha', change: null } };
/**
 * Replaces the whole `online` object, because overrides are spread one level deep. The default
 * card's brand and last digits disappear with it.
 */
const paidBy = (payment: CartOnlinePaymentMethod) => ({ online: { payment } });
const review = (grade: number, comment = '') => ({ review: { grade, comment } });

/** Delivered by Mercado Vila Centro and not yet reviewed: the shop's home asks Ana about it. */
export const unreviewedOrderId = '5819';

/** Ana's orders, the newest first. */
const rows = (): Row[] => [
  [
    0,
    'AWAITING_PAYMENT',
    { plain: 1, weighed: 1.2, clubMinimum: 4, discounted: 2 },
    { active: true, createdDate: subMinutes(new Date(), 20).toISOString(), date: day(1), ...paidBy('PIX') },
  ],
  [0, 'OUT_FOR_DELIVERY', { plain: 2, wholesale: 12, clubBetween: 3 }, { active: true }],
  [1, 'PACKED', { weighedClub: 1.5, limited: 2, twin: 3 }, { ...pickUp, ...cardMachine }],
  [1, 'IN_SEPARATION', { wholesaleAndClub: 3, clubUnbounded: 6 }, { rescheduled: true, ...cash }],
  [2, 'AWAITING_SEPARATION', { variants: 1, twin: 2, expiringLater: 2 }, paidBy('PIX')],
  [
    2,
    'UNDER_ANALYSIS',
    { clubMaximum: 3, plain: 1 },
    { reservation: 1476, cancellation: { reason: 'Vou viajar nesse dia.', date: dayAt(-1, '09:20') } },
  ],
  [5, 'DELIVERED', { plain: 2, weighed: 0.9, wholesale: 6, limited: 6, outOfStock: 1, discounted: 1 }],
  [9, 'DELIVERED', { withoutPicture: 1 }, { ...pickUp, storeId: '9102' }],
  [
    14,
    'CANCELED',
    { clubBetween: 4, twin: 4, otherTwin: 1 },
    { cancellation: { reason: 'Comprei por engano em dobro.', date: dayAt(-14, '18:52') } },
  ],
  [20, 'DENIED', { weighedClub: 2.1, discounted: 3 }],
  [27, 'REFUNDED', { expiring: 8, expiringLater: 3, plain: 1 }, paidBy('PIX')],
  [
    33,
    'DELIVERED',
    { plain: 1, wholesale: 6, clubMinimum: 3, twin: 2, clubUnbounded: 4, limited: 1, weighed: 1.5 },
    {
      ...review(4, 'Tudo fresquinho, só atrasou um pouco.'),
      coupon: { name: 'VALE5', value: 500, shippingFree: false },
    },
  ],
  [
    41,
    'DELIVERED',
    { wholesaleAndClub: 6, twin: 1 },
    { ...review(5), shippingCost: 0, coupon: { name: 'FRETEGRATIS', value: 0, shippingFree: true } },
  ],
  [48, 'DELIVERED', { variants: 2 }, { ...review(5, 'A torta é uma delícia!'), ...pickUp, ...cash }],
  [56, 'DELIVERED', { plain: 1, weighed: 2.4 }, { ...review(3), ...paidBy('PICPAY') }],
  [63, 'DELIVERED', { clubMaximum: 2, clubBetween: 5 }, { ...review(4), ...paidBy('PAGSEGURO') }],
];

/** Before those, one order a month. */
const older = () =>
  Array.from({ length: 9 }, (_, index): Row => {
    // The remainders vary the basket but give the same one on each run. `wholesale` runs from 6 to
    // 13, so both price tiers, 6 and 12, occur. Weights are worked out in hundredths before
    // dividing: index 1 gives (60 + 15 × 3) / 100 = 1.05 kg.
    const quantities: Quantities = {
      plain: 1 + (index % 3),
      wholesale: 6 + ((index * 5) % 8),
      [index % 2 ? 'clubMinimum' : 'twin']: 3 + (index % 4),
      discounted: 2 - (index % 2),
      weighed: (60 + 15 * ((index * 3) % 7)) / 100,
      [index % 3 ? 'wholesaleAndClub' : 'clubUnbounded']: 1 + (index % 5),
    };
    const payment = index % 3 ? paidBy('DEBIT_CARD') : cardMachine;
    // The days come to 86, 117, 148, 179, 206 and so on, and the grades alternate between 5 and 4.
    return [86 + index * 30 + (index % 4), 'DELIVERED', quantities, { ...review(5 - (index % 2)), ...payment }];
  });

/** The former prices of products that were cheaper when the delivered orders were placed. */
const formerPrices: Record<string, number> = { [productIds.discounted]: 1890 };

/**
 * Takes the first variant if there are any. A former price wins over today's only when `isOld` is
 * true: the discounted coffee costs 1890 in a delivered order, but is priced by `unitPrice` in a
 * denied one. The `!` holds because each kind in `productIds` has a sample.
 */
function line(samples: ProductRecord[], productId: string, quantity: number, isOld: boolean): OrderLine {
  const product = findProduct({ products: samples }, productId)!;
  const variant = product.variants[0];
  return {
    productId,
    name: product.name,
    variantId: variant?.id ?? null,
    variant: variant?.name ?? null,
    quantity,
    price: (isOld && formerPrices[productId]) || unitPrice(product, quantity, variant?.percentage),
    acceptSimilar: quantity > 2,
    remarks: null,
  };
}

function order(samples: ProductRecord[], [daysAgo, status, quantities, overrides]: Row, index: number): OrderRecord {
  // Decides whether `daysAgo` points to the past or the future for `date`.
  const isOver = finalStatuses.includes(status);
  const lines = Object.entries(quantities).map(([kind, quantity]) =>
    line(samples, productIds[kind as keyof typeof productIds], quantity, status === 'DELIVERED'),
  );
  const items = sumOf(lines);
  const [method] = shippingMethods;
  // Read from the overrides early because the service charge depends on the store. Otherwise an
  // order from store 9102 would be charged at the rate of 9101.
  const storeId = overrides?.storeId ?? '9101';
  // `overrides` must stay last to win over the defaults. The amounts are computed before that, so
  // overriding `lines` would leave `fee` and `shippingCost` as they were. The index counts down
  // from 5825: `unreviewedOrderId` is the row at index 6, and a row inserted above it would shift
  // that number to another order.
  return {
    id: String(5825 - index),
    personId: ids.ana,
    storeId,
    status,
    active: false,
    createdDate: dayAt(-daysAgo - 1, `${21 - (index % 4) * 3}:${10 + ((index * 17) % 50)}`),
    cancellation: null,
    review: null,
    deliveryType: 'DELIVERY',
    shippingType: method!.name,
    address: 'Rua dos Jequitibás, 48, Apto 32, Centro, Santa Aurora - SP',
    date: day(isOver ? -daysAgo : daysAgo),
    from: '14:00',
    to: '18:00',
    rescheduled: false,
    receiverName: 'Ana Beatriz Moura',
    remarks: null,
    receiptDocumentNo: '111.222.333-96',
    alternativeLabel: index % 4 ? null : 'Aceito receber sacolas retornáveis',
    lines,
    fee: percent(items, serviceCharges[storeId] ?? 0),
    shippingCost: freightOf(method!, items),
    scheduleCost: 350,
    reservation: 0,
    coupon: null,
    online: { payment: 'CREDIT_CARD', cardBrand: 'Visa', lastDigits: '4321' },
    offline: null,
    ...overrides,
  };
}

/**
 * `products(0)` returns just the samples, which are all that the rows refer to.
 */
export function orderState() {
  const samples = products(0);
  return { orders: [...rows(), ...older()].map((row, index) => order(samples, row, index)) };
}
