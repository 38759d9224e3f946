import { categories, slugOf } from '../data/departments';
import type { ProductRecord } from '../data/products';
import type { Data } from '../domain';
import type { EcommerceProduct } from '../types.generated';

export const reais = (cents: number) => cents / 100;

const units = {
  UN: { name: 'Unidade', abbreviation: 'UN' },
  KG: { name: 'Quilograma', abbreviation: 'KG' },
};

const categoryById = new Map(categories.map((category) => [category.id, category]));

/** Returns a product in the API's format, which carts, orders and lists contain too. */
export function productResponse(product: ProductRecord): Data<EcommerceProduct> {
  const { price, priceWithDiscount, wholesale, clubSale, unit, departmentId, initialWeight } = product;
  const department = categoryById.get(departmentId ?? '');
  return {
    ...product,
    price: reais(price),
    priceWithDiscount: priceWithDiscount === null ? null : reais(priceWithDiscount),
    wholesale: wholesale.map((tier) => ({ ...tier, price: reais(tier.price) })),
    clubSale: clubSale && {
      ...clubSale,
      price: reais(clubSale.price),
      priceWithDiscount: reais(clubSale.priceWithDiscount),
    },
    unitOfMeasurement: units[unit],
    weighable: initialWeight !== null,
    department: department?.name ?? null,
    departmentSlug: department ? slugOf(department.name) : null,
  };
}
