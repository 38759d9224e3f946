import { picture } from '../pictures';
import type { CartOnlinePaymentMethod } from '../types.generated';
import { categories } from './departments';

/* The options between cart and order: delivery, pickup, coupons and payment. Amounts are whole cents. */

/** Service charge in percent, by the store's `ecommerceId`. */
export const serviceCharges: Record<string, number> = { '9101': 2 };

/** Ice cream melts: it needs pickup, or a shipping method that keeps it cold. */
export const pickUpOnlyCategoryId = categories.find(({ name }) => name === 'Sorvetes')!.id;

export type ShippingMethod = {
  id: string;
  name: string;
  description: string;
  minOrderPrice: number;
  /** The price by the value of the goods, both bounds included. */
  freight: { from: number; to: number; price: number }[];
  takesPickUpOnly: boolean;
};

const noLimit = 99_999_999;

export const shippingMethods: ShippingMethod[] = [
  {
    id: 'standard',
    name: 'Entrega agendada',
    description: 'Nossa van passa no horário que você escolher. Não leva sorvetes.',
    minOrderPrice: 5000,
    freight: [
      { from: 0, to: 4999, price: 1290 },
      { from: 5000, to: 9999, price: 790 },
      { from: 10000, to: noLimit, price: 0 },
    ],
    takesPickUpOnly: false,
  },
  {
    id: 'express',
    name: 'Entrega expressa',
    description: 'De moto e em caixa térmica, com hora marcada. Leva também sorvetes.',
    minOrderPrice: 8000,
    freight: [{ from: 0, to: noLimit, price: 1990 }],
    takesPickUpOnly: true,
  },
];

export const findShippingMethod = (id?: string | null) => shippingMethods.find((method) => method.id === id);

/** A time slot. Without a price, it costs as much as its shipping method. */
export type TimeSlot = { from: string; to: string; price: number | null; isFull?: boolean };

const slot = (from: string, to: string, price: number | null, isFull = false): TimeSlot => ({
  from,
  to,
  price,
  isFull,
});

/** The slots of each day, starting today, by shipping method; pickup has its own. */
export const timetable: Record<string, TimeSlot[][]> = {
  standard: [
    [slot('18:00', '21:00', 690)],
    [slot('08:00', '12:00', 490), slot('14:00', '18:00', 350), slot('18:00', '21:00', 490, true)],
    // A day without deliveries.
    [],
    [slot('08:00', '12:00', null), slot('14:00', '18:00', 0)],
    [slot('08:00', '12:00', 350), slot('14:00', '18:00', 0)],
  ],
  express: [
    [slot('11:00', '12:00', 0), slot('19:00', '20:00', 0)],
    [slot('09:00', '10:00', 0), slot('11:00', '12:00', 0), slot('19:00', '20:00', 0)],
  ],
  pickUp: [
    [slot('16:00', '20:00', 190)],
    [slot('08:00', '12:00', 0), slot('12:00', '16:00', 0), slot('16:00', '20:00', null)],
    [slot('08:00', '12:00', 0), slot('12:00', '16:00', 0, true)],
  ],
};

/** The regions of the stores that ask for one. */
export const regions = [
  { id: 'near', name: 'Jardim das Acácias e Centro', minimumAmount: 0 },
  { id: 'north', name: 'Bosque dos Sabiás', minimumAmount: 8000 },
  { id: 'farms', name: 'Chácaras do Rio Manso', minimumAmount: 25000 },
];

export type Coupon = {
  code: string;
  percentage: number;
  value: number;
  freeShipping: boolean;
  /** Minimum value of the goods; 0 for none. */
  minimum: number;
  /** Why it's refused. */
  refusal?: string;
};

const coupon = (code: string, overrides: Partial<Coupon>): Coupon => ({
  code,
  percentage: 0,
  value: 0,
  freeShipping: false,
  minimum: 0,
  ...overrides,
});

export const coupons = [
  coupon('DEZ', { percentage: 10, minimum: 6000 }),
  coupon('VALE5', { value: 500 }),
  coupon('FRETEGRATIS', { freeShipping: true }),
  coupon('NATAL', { refusal: 'Este cupom já venceu.' }),
];

type OnlineMethod = { id: string; method: CartOnlinePaymentMethod; installments: number; saveCardEnabled: boolean };

export const onlineMethods: OnlineMethod[] = [
  { id: 'online-1', method: 'CREDIT_CARD', installments: 6, saveCardEnabled: true },
  { id: 'online-2', method: 'DEBIT_CARD', installments: 1, saveCardEnabled: false },
  { id: 'online-3', method: 'PIX', installments: 1, saveCardEnabled: false },
];

export const offlineMethods = [
  { id: 'offline-1', name: 'Dinheiro', image: picture(['dollar-banknote']), message: null, acceptChange: true },
  {
    id: 'offline-2',
    name: 'Cartão na maquininha',
    image: picture(['credit-card']),
    message: 'O entregador leva a maquininha até você. Na retirada, ela fica no balcão.',
    acceptChange: false,
  },
  { id: 'offline-3', name: 'Vale-alimentação', image: null, message: null, acceptChange: false },
];

/** The only card that the bank refuses. */
export const refusedCard = '4000000000000002';
