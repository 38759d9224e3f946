/*
 * Makes combos from templates that name their products by the start of the name. Each item takes
 * the first product in the given list that matches and passes `isSuitable`, so the result depends
 * on the list's order and contents. Prices and discounts are worked out from the product found,
 * and never written in the templates.
 */
import { picture } from '../pictures';
import { percent, sumOf } from '../rules/prices';
import { discounted, type ProductRecord } from './productRecord';

export type ComboRecord = {
  id: string;
  name: string;
  description: string;
  imageUrl: string;
  /** In cents, like `discount`, which is per unit. */
  aggregatePrice: number;
  items: { productId: string; variantId: string | null; quantity: number; discount: number }[];
};

/** Percentage taken off the price of each item. */
const saving = 10;

/**
 * The name is a prefix: "Cerveja" fits both "Cerveja pilsen em lata" and "Cerveja sem álcool". The
 * quantity may be a fraction, for goods sold by weight.
 */
type TemplateItem = [name: string, quantity: number, variant?: string];
type Template = { name: string; icons: string[]; background: string; description: string; items: TemplateItem[] };

const templates: Template[] = [
  {
    name: 'Kit churrasco',
    icons: ['cut-of-meat', 'hot-dog', 'beer-mug'],
    background: '#7a1f1f',
    description:
      '<p>Para <strong>seis pessoas</strong>: é só acender o fogo.</p><ul><li>Carnes</li><li>Bebidas</li></ul>',
    items: [
      ['Fraldinha bovina', 1.2],
      ['Linguiça toscana', 0.9],
      ['Cebola', 0.6],
      ['Cerveja', 6],
      ['Refrigerante de guaraná', 2],
    ],
  },
  {
    name: 'Café da tarde',
    icons: ['pie', 'hot-beverage'],
    background: '#a16207',
    description: '<p>Torta da casa, café passado na hora e um bolo para a visita.</p>',
    items: [
      ['Torta de frango da casa', 1, 'Média'],
      ['Café solúvel', 1],
      ['Bolo de fubá', 1],
      ['Suco de laranja', 2],
    ],
  },
  {
    name: 'Noite da massa',
    icons: ['spaghetti', 'wine-glass'],
    background: '#9a3412',
    description: '',
    items: [
      ['Macarrão parafuso', 2],
      ['Molho de tomate tradicional', 3],
      ['Queijo prato', 1],
      ['Vinho tinto seco', 1],
    ],
  },
];

/**
 * Whether a combo can include the product. Its price mustn't depend on the quantity, so that the sum holds for every
 * cart, and its stock must last for several combos.
 */
const isSuitable = ({ wholesale, clubSale, discount, limitSaleCart, stock }: ProductRecord, quantity: number) =>
  !wholesale.length && !clubSale && !discount && !limitSaleCart && stock !== null && stock >= quantity * 3;

export const combos = (products: ProductRecord[]): ComboRecord[] =>
  templates.map(({ name, icons, background, description, items }, index) => {
    const found = items.flatMap(([namePrefix, quantity, variantName]) => {
      // With a quantity of 6, a product needs a stock of at least 18; a stock of null doesn't
      // qualify.
      const product = products.find((each) => each.name.startsWith(namePrefix) && isSuitable(each, quantity));
      // An item without a match is left out, and the combo is still made from the others.
      if (!product) return [];
      const variant = product.variants.find((each) => each.name === variantName);
      // A variant's price is a percentage of the product's; without a variant it's the full price.
      const price = percent(product.price, variant?.percentage ?? 100);
      // Taken as a difference, so that price minus discount is exactly the discounted price,
      // however that was rounded.
      const discount = price - discounted(price, saving);
      return [{ productId: product.id, variantId: variant?.id ?? null, quantity, discount, price }];
    });
    // `price` was kept only for the sum, and is removed from the items below.
    return {
      id: `combo-${index + 1}`,
      name,
      description,
      imageUrl: picture(icons, { background, width: 940, height: 706 }),
      aggregatePrice: sumOf(found),
      items: found.map(({ price: _, ...item }) => item),
    };
  });
