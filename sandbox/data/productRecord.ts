import { dayAt } from '../dates';
import { picture } from '../pictures';
import { slugOf, type Category } from './departments';

type ClubSale = {
  price: number;
  priceWithDiscount: number;
  /** Percentage. */
  discount: number;
  /** 0 for no limit. */
  minimunQuantity: number;
  maximunQuantity: number;
  endDate: string;
};

/** A product with the API's field names, but with every amount in whole cents. */
export type ProductRecord = {
  id: string;
  modelId: string;
  /** Barcode. */
  code: string;
  name: string;
  slug: string;
  image: string | null;
  brand: string | null;
  brandId: string | null;
  /** The id of its category; null for what's sold at the till only. */
  departmentId: string | null;
  description: string | null;
  unit: 'UN' | 'KG';
  quantityDescription: string | null;
  price: number;
  /** Percentage; 0 for none. */
  discount: number;
  priceWithDiscount: number | null;
  /** From the lowest quantity to the highest. */
  wholesale: { price: number; minimunQuantity: number }[];
  clubSale: ClubSale | null;
  /** `percentage` is the variant's share of the price. */
  variants: { id: string; name: string; percentage: number; default: boolean }[];
  /** Only set for products sold by weight, like `incrementalWeight`. */
  initialWeight: number | null;
  incrementalWeight: number | null;
  /** Null for no limit. */
  stock: number | null;
  /** 0 for no limit. */
  limitSaleCart: number;
  expirationDate: string | null;
};

/** Returns an EAN-13 code from the range reserved for in-store use, with its check digit. */
export function barcodeOf(id: string) {
  const digits = `2${id.padStart(11, '0')}`;
  const sum = [...digits].reduce((total, digit, index) => total + Number(digit) * (index % 2 ? 3 : 1), 0);
  return `${digits}${(10 - (sum % 10)) % 10}`;
}

export const discounted = (price: number, percentage: number) => Math.round((price * (100 - percentage)) / 100);

export const discount = (price: number, percentage: number) => ({
  discount: percentage,
  priceWithDiscount: discounted(price, percentage),
});
export const wholesale = (...tiers: [minimum: number, price: number][]) => ({
  wholesale: tiers.map(([minimunQuantity, price]) => ({ minimunQuantity, price })),
});
export const club = (price: number, priceWithDiscount: number, minimunQuantity = 0, maximunQuantity = 0) => ({
  clubSale: {
    price,
    priceWithDiscount,
    minimunQuantity,
    maximunQuantity,
    discount: Math.round(100 - (priceWithDiscount / price) * 100),
    endDate: dayAt(9, '23:59'),
  },
});
export const variants = (id: string, ...all: [name: string, percentage: number][]) => ({
  variants: all.map(([name, percentage], index) => ({ id: `${id}-${index + 1}`, name, percentage, default: !index })),
});

type Identity = {
  id: string;
  name: string;
  icon: string;
  price: number;
  category: Category | null;
  brand?: string | null;
};

export const product = (
  { id, name, icon, price, category, brand }: Identity,
  overrides: Partial<ProductRecord> = {},
): ProductRecord => ({
  id,
  // Never the same as `id`, so that a mix-up of the two shows.
  modelId: `m${id}`,
  code: barcodeOf(id),
  name,
  slug: slugOf(name),
  image: picture([icon]),
  brand: brand ?? null,
  brandId: brand ? slugOf(brand) : null,
  departmentId: category?.id ?? null,
  description: category && `<p><strong>${name}</strong></p><p>${category.about}</p>`,
  unit: 'UN',
  quantityDescription: null,
  price,
  discount: 0,
  priceWithDiscount: null,
  wholesale: [],
  clubSale: null,
  variants: [],
  initialWeight: null,
  incrementalWeight: null,
  stock: 40,
  limitSaleCart: 0,
  expirationDate: null,
  ...overrides,
});

export const byWeight = { unit: 'KG', initialWeight: 0.3, incrementalWeight: 0.15 } as const;
