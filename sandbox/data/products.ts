/*
 * Produces the sandbox's catalogue: fixed samples, one for each kind in `productIds`, followed by
 * generated goods up to the requested count. `sample` and `productAt` both hand their values to
 * `product`, which fills in the defaults. The generated part walks through the goods of all
 * categories repeatedly, changing brand and price on each round. It uses the index instead of
 * chance, so a product keeps its id, name and price as long as the categories stay the same.
 */
import { day } from '../dates';
import { categories, type Category, type ProductData } from './departments';
import {
  barcodeOf,
  byWeight,
  club,
  discount,
  discounted,
  product,
  variants,
  wholesale,
  type ProductRecord,
} from './productRecord';

export type { ProductRecord };

/**
 * Returns undefined for an unknown, null or missing id.
 */
export const findProduct = (state: { products: ProductRecord[] }, id?: string | null) =>
  state.products.find((product) => product.id === id);

/** A product of each kind, for tests and for checking every variant of the product card. */
export const productIds = {
  plain: '5001',
  discounted: '5002',
  weighed: '5003',
  wholesale: '5004',
  clubMinimum: '5005',
  clubMaximum: '5006',
  clubBetween: '5007',
  clubUnbounded: '5008',
  wholesaleAndClub: '5009',
  variants: '5010',
  manyVariants: '5011',
  outOfStock: '5012',
  limited: '5013',
  expiring: '5014',
  expiringLater: '5015',
  withoutPicture: '5016',
  withoutDepartment: '5017',
  weighedClub: '5018',
  /** These two share their barcode. */
  twin: '5019',
  otherTwin: '5020',
};

/**
 * A colour's position becomes part of its variant id: 'Vermelho' is `5011-2`. Reordering them
 * changes the ids.
 */
const colors = ['Rosa-chá', 'Vermelho', 'Vinho', 'Coral', 'Nude', 'Lilás', 'Azul-noite', 'Café', 'Branco', 'Preto'];

type Sample = [
  kind: keyof typeof productIds,
  name: string,
  icon: string,
  price: number,
  category: string | null,
  overrides?: Partial<ProductRecord>,
];

/**
 * A function, so that expiry and club end dates are worked out anew on each call. `discount` and
 * `club` take the list price again, which has to equal the sample's own price.
 */
const samples = (): Sample[] => [
  ['plain', 'Arroz branco Campo Sereno 5 kg', 'cooked-rice', 2790, 'Grãos e massas'],
  ['discounted', 'Café torrado e moído Dona Quitéria 500 g', 'hot-beverage', 2490, 'Café da manhã', discount(2490, 20)],
  ['weighed', 'Banana-prata', 'banana', 699, 'Frutas', byWeight],
  [
    'wholesale',
    'Leite integral Curral Azul 1 L',
    'glass-of-milk',
    549,
    'Leites e iogurtes',
    wholesale([6, 499], [12, 469]),
  ],
  ['clubMinimum', 'Macarrão espaguete Campo Sereno 500 g', 'spaghetti', 499, 'Grãos e massas', club(499, 399, 3)],
  [
    'clubMaximum',
    'Azeite extravirgem Olival da Serra 500 ml',
    'olive',
    3990,
    'Óleos e temperos',
    club(3990, 3190, 0, 2),
  ],
  ['clubBetween', 'Queijo fresco Curral Azul 250 g', 'cheese-wedge', 1000, 'Queijos e frios', club(1000, 800, 3, 5)],
  ['clubUnbounded', 'Sabonete de lavanda Florelis 90 g', 'soap', 349, 'Corpo e cabelo', club(349, 279)],
  [
    'wholesaleAndClub',
    'Papel higiênico folha dupla Manhã Macia 12 un',
    'roll-of-paper',
    2190,
    'Corpo e cabelo',
    { ...wholesale([3, 1990], [6, 1850]), ...club(2190, 1890, 2), quantityDescription: 'Leve 12, pague 11' },
  ],
  [
    'variants',
    'Torta de frango da casa',
    'pie',
    4999,
    'Bolos e salgados',
    variants('5010', ['Inteira', 100], ['Média', 80], ['Metade', 50]),
  ],
  [
    'manyVariants',
    'Esmalte cremoso Florelis 8 ml',
    'nail-polish',
    690,
    'Corpo e cabelo',
    variants('5011', ...colors.map((color): [string, number] => [color, 100])),
  ],
  ['outOfStock', 'Panetone de frutas Forno da Vila 400 g', 'bread', 2290, 'Bolos e salgados', { stock: 0 }],
  ['limited', 'Óleo de soja Campo Sereno 900 ml', 'jar', 649, 'Óleos e temperos', { limitSaleCart: 4, stock: null }],
  [
    'expiring',
    'Iogurte de morango Serrinha 170 g',
    'strawberry',
    329,
    'Leites e iogurtes',
    { ...discount(329, 40), expirationDate: day(3) },
  ],
  ['expiringLater', 'Requeijão cremoso Serrinha 200 g', 'butter', 899, 'Queijos e frios', { expirationDate: day(25) }],
  ['withoutPicture', 'Farinha de mandioca Campo Sereno 500 g', '', 549, 'Grãos e massas', { image: null }],
  ['withoutDepartment', 'Sacola retornável Mercado Vila', 'shopping-bags', 599, null],
  ['weighedClub', 'Picanha bovina', 'cut-of-meat', 8990, 'Bovinos', { ...byWeight, ...club(8990, 7490, 0, 3) }],
  ['twin', 'Suco de uva integral Pomar Alegre 1 L', 'grapes', 1590, 'Sucos e refrigerantes'],
  [
    'otherTwin',
    'Kit suco de uva integral Pomar Alegre 1 L, 2 un',
    'grapes',
    2990,
    'Sucos e refrigerantes',
    { code: barcodeOf('5019'), quantityDescription: 'Kit com 2' },
  ],
];

const brandNames = categories.flatMap(({ brands }) => brands.filter((brand) => brand !== null));

/**
 * The brand is the first known one that occurs in the product's name, so renaming a sample can
 * change its brand. A category name that matches nothing gives a product without department or
 * description.
 */
const sample = ([kind, name, icon, price, categoryName, overrides]: Sample) =>
  product(
    {
      id: productIds[kind],
      name,
      icon,
      price,
      category: categories.find((category) => category.name === categoryName) ?? null,
      brand: brandNames.find((brand) => name.includes(brand)),
    },
    overrides,
  );

/** About half of the products have a deal; the others just have their price. */
const deals: ((price: number) => Partial<ProductRecord>)[] = [
  (price) => discount(price, 15),
  () => ({}),
  (price) => wholesale([4, discounted(price, 6)], [10, discounted(price, 12)]),
  () => ({}),
  () => ({}),
  (price) => club(price, discounted(price, 18), 2),
  () => ({}),
  (price) => discount(price, 30),
  () => ({ limitSaleCart: 6 }),
  () => ({}),
  (price) => club(price, discounted(price, 10), 0, 6),
];

/** The prices of the other brands, relative to the first. */
const priceLevels = [0.91, 1.13, 0.96, 1.2, 1.04];
/**
 * Round 0 keeps the base price. Later rounds scale it, round to a multiple of 10 and subtract 1,
 * so that prices end in 9: 699 in round 1 is 699 × 1.13 = 789.87, then 790, then 789.
 */
const priceOf = (basePrice: number, round: number) =>
  round ? Math.round((basePrice * priceLevels[round % priceLevels.length]!) / 10) * 10 - 1 : basePrice;

const farms = ['Sítio', 'Quinta', 'Casa', 'Moinho', 'Vila', 'Serra', 'Recanto', 'Pomar', 'Granja', 'Engenho', 'Rancho'];
const birds = ['Sabiá', 'Jacu', 'Tuiuiú', 'Curió', 'Tangará', 'Bem-te-vi', 'Quero-quero', 'Tico-tico', 'Anu', 'Urutau'];

/**
 * Uses the category's own brands first, one per round, then invents names. The bird changes after
 * eleven farms: round 3 could give 'Moinho do Sabiá' and round 11 'Sítio do Jacu', so 110 rounds
 * pass before a name repeats.
 */
const brandOf = ({ brands }: Category, round: number) =>
  round < brands.length
    ? brands[round]
    : `${farms[round % farms.length]} do ${birds[Math.floor(round / farms.length) % birds.length]}`;

const assortment = categories.flatMap((category) =>
  category.products.map((product): [Category, ProductData] => [category, product]),
);

const freshCategories = ['Bolos e salgados', 'Queijos e frios', 'Leites e iogurtes'];

/** Returns the product at this index: the goods of all categories in turn, then again with another brand. */
function productAt(_: unknown, index: number): ProductRecord {
  // Counts the completed passes through the assortment; the remainder picks the product within the
  // pass.
  const round = Math.floor(index / assortment.length);
  const [category, { name, size, price: basePrice, icon }] = assortment[index % assortment.length]!;
  const brand = brandOf(category, round);
  const isWeighed = size === 'kg';
  const price = priceOf(basePrice, round);
  // Limited to every fifth index, so that fresh goods without an expiry date exist too.
  const expiresSoon = freshCategories.includes(category.name) && index % 5 === 0;
  // Later spreads win. Goods about to expire get 35% off in place of a deal's discount, but keep a
  // wholesale or club deal beside it. Weighed goods come last and lose their wholesale tiers,
  // whatever the deal gave them. A null brand, and the sizes 'kg' and 'un', are left out of the
  // name.
  return product(
    {
      id: String(6001 + index),
      name: [name, brand, isWeighed || size === 'un' ? null : size].filter(Boolean).join(' '),
      icon,
      price,
      category,
      brand,
    },
    {
      stock: 20 + ((index * 7) % 60),
      ...deals[index % deals.length]!(price),
      ...(expiresSoon && { ...discount(price, 35), expirationDate: day(2 + (index % 9)) }),
      ...(isWeighed && { ...byWeight, wholesale: [] }),
    },
  );
}

/**
 * The samples are returned in full even if `count` is smaller: 0 gives the 20 samples, and the
 * default of 320 adds 300 products with the ids 6001 to 6300, clear of the samples' 5001 to 5020.
 */
export function products(count = 320) {
  const first = samples().map(sample);
  return [...first, ...Array.from({ length: Math.max(0, count - first.length) }, productAt)];
}
