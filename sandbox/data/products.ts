import { day, dayAt } from '../dates';
import { picture } from '../pictures';
import { shelves, slugOf, type Shelf } from './departments';

type ClubSale = {
  price: number;
  priceWithDiscount: number;
  /** Percentage. */
  discount: number;
  /** 0 for no bound. */
  minimunQuantity: number;
  maximunQuantity: number;
  endDate: string;
};

/** The wire's product with its names, but with every amount in whole cents. */
export type ProductRecord = {
  id: string;
  modelId: string;
  /** Barcode. */
  code: string;
  name: string;
  slug: string;
  image: string | null;
  brand: string | null;
  /** The sub-department; null for what stands at the till only. */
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
  /** `percentage` of the price; 100 is the full one. */
  variants: { id: string; name: string; percentage: number; default: boolean }[];
  /** Both are set for products sold by weight only. */
  initialWeight: number | null;
  incrementalWeight: number | null;
  /** Null for no limit. */
  stock: number | null;
  /** 0 for no limit. */
  limitSaleCart: number;
  expirationDate: string | null;
};

export const findProduct = (state: { products: ProductRecord[] }, id?: string | null) =>
  state.products.find((product) => product.id === id);

/** A product of each kind, for tests and for a look at every form of a product card. */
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

/** An EAN-13 code of the range that shops give to their own goods, with its check digit. */
export function barcodeOf(id: string) {
  const digits = `2${id.padStart(11, '0')}`;
  const sum = [...digits].reduce((total, digit, index) => total + Number(digit) * (index % 2 ? 3 : 1), 0);
  return `${digits}${(10 - (sum % 10)) % 10}`;
}

export const discounted = (price: number, percentage: number) => Math.round((price * (100 - percentage)) / 100);

const discount = (price: number, percentage: number) => ({
  discount: percentage,
  priceWithDiscount: discounted(price, percentage),
});
const wholesale = (...tiers: [minimum: number, price: number][]) => ({
  wholesale: tiers.map(([minimunQuantity, price]) => ({ minimunQuantity, price })),
});
const club = (price: number, priceWithDiscount: number, minimunQuantity = 0, maximunQuantity = 0) => ({
  clubSale: {
    price,
    priceWithDiscount,
    minimunQuantity,
    maximunQuantity,
    discount: Math.round(100 - (priceWithDiscount / price) * 100),
    endDate: dayAt(9, '23:59'),
  },
});
const variants = (id: string, ...all: [name: string, percentage: number][]) => ({
  variants: all.map(([name, percentage], index) => ({ id: `${id}-${index + 1}`, name, percentage, default: !index })),
});

type Identity = { id: string; name: string; icon: string; price: number; shelf: Shelf | null; brand?: string | null };

const product = (
  { id, name, icon, price, shelf, brand }: Identity,
  more: Partial<ProductRecord> = {},
): ProductRecord => ({
  id,
  // Never the same as `id`: a mix-up of the two must show.
  modelId: `m${id}`,
  code: barcodeOf(id),
  name,
  slug: slugOf(name),
  image: picture([icon]),
  brand: brand ?? null,
  departmentId: shelf?.id ?? null,
  description: shelf && `<p><strong>${name}</strong></p><p>${shelf.about}</p>`,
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
  ...more,
});

const byWeight = { unit: 'KG', initialWeight: 0.3, incrementalWeight: 0.15 } as const;

const colors = ['Rosa-chá', 'Vermelho', 'Vinho', 'Coral', 'Nude', 'Lilás', 'Azul-noite', 'Café', 'Branco', 'Preto'];

type Sample = [
  kind: keyof typeof productIds,
  name: string,
  icon: string,
  price: number,
  shelf: string | null,
  more?: Partial<ProductRecord>,
];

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

const brandNames = shelves.flatMap(({ brands }) => brands.filter((brand) => brand !== null));

const sample = ([kind, name, icon, price, shelfName, more]: Sample) =>
  product(
    {
      id: productIds[kind],
      name,
      icon,
      price,
      shelf: shelves.find((shelf) => shelf.name === shelfName) ?? null,
      brand: brandNames.find((brand) => name.includes(brand)),
    },
    more,
  );

export const products = () => samples().map(sample);
