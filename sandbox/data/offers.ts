/*
 * Turns short rows of product name, deal and overrides into full offer records, along with one
 * shopper's activation and favourites. `offerState` joins four groups of rows, marks three of them
 * with a common field, and passes them all through `offer`, which looks up the product in the
 * categories and layers defaults, deal and overrides. Activation and favourites are then picked
 * from the finished offers, so they depend on row order and on the final names. Everything is
 * rebuilt on each call, which keeps the end times relative to the current moment.
 */
import { day, dayAt } from '../dates';
import type { Data } from '../domain';
import { picture } from '../pictures';
import type { AppSale, AppSaleTag, ProcessingUnits } from '../types.generated';
import { categories } from './departments';
import { ids } from './people';

/**
 * Left out of the API's type because `OfferRecord` declares them again as whole cents.
 */
type Amounts = 'price' | 'discounted_price' | 'cashback_absolute';
/** Fields of the API that depend on the shopper. */
type Personal = 'activated' | 'activated_at' | 'favorited';

/** An offer with the API's field names, but with prices and cashback in whole cents. */
export type OfferRecord = Omit<Data<AppSale>, Amounts | Personal | 'image_url' | '__typename'> & {
  id: string;
  name: string;
  end_time: string;
  price: number | null;
  discounted_price: number | null;
  cashback_absolute: number | null;
  /** Names of the drawing's icons; null for an offer without a picture. */
  icons: string[] | null;
  departmentId: string;
  categoryId: string;
  /** The club units where it runs, by `_id`. */
  unitIds: string[];
  /** The shopper for whom it was made; null if it's for everybody. */
  personId: string | null;
  /**
   * At most one theme for each offer; null keeps it out of all of them.
   */
  theme: Theme | null;
  refusesActivation: boolean;
};

/** The themes of schedules, campaigns and highlights. How many offers each one has matters: see `selections`. */
export type Theme = 'barbecue' | 'breakfast' | 'cleaning' | 'pasta' | 'dessert';

type OfferFields = Partial<OfferRecord>;
/** Makes one kind of offer from the regular price. */
type Deal = (price: number | null) => OfferFields;
/**
 * The name must match a category's product exactly, even if the overrides replace it, because the
 * product supplies the category, department and units.
 */
type Row = [product: string, deal: Deal, overrides?: OfferFields];

/**
 * Rounds to one decimal: 2990 instead of 3838 saves 22.09%, so 220.9 rounds to 221 and gives 22.1.
 */
const discountPercentage = (price: number, paid: number) => Math.round((1 - paid / price) * 1000) / 10;

/**
 * Needs a price that isn't null, since the percentage is worked out from it. Rows for products
 * without one have to use another deal or override the price.
 */
const reducedTo =
  (paid: number): Deal =>
  (price) => ({
    type: 'general',
    price,
    discounted_price: paid,
    discount_percentage: discountPercentage(price!, paid),
  });
/**
 * Without a price the discounted price stays null and only the percentage is known, as for 'Vinhos
 * selecionados da adega'. With one, it's rounded to whole cents: 15% off 999 gives 849.
 */
const percent =
  (percentage: number): Deal =>
  (price) => ({
    type: 'percentage',
    price,
    discounted_price: price && Math.round((price * (100 - percentage)) / 100),
    discount_percentage: percentage,
  });
/**
 * Six for the price of five is `takePay(6, 5)`. The discounted price keeps its null default, so
 * the saving shows only in `take` and `pay`.
 */
const takePay =
  (take: number, pay: number): Deal =>
  (price) => ({ type: 'takepay', price, take, pay });
/**
 * Clears the product's `sku` and `group_id`, because a combo isn't one product. This works only
 * because `offer` spreads the deal after its defaults.
 */
const combo =
  (paid: number): Deal =>
  (price) => ({ ...reducedTo(paid)(price), type: 'combo', sku: null, group_id: null });
const points =
  (rate: number): Deal =>
  (price) => ({ type: 'points', price, additional_points_rate: rate });
const cashback =
  (percentage: number): Deal =>
  (price) => ({ type: 'cashback_percentage', price, cashback_percentage: percentage });
/**
 * The amount is in cents, so 500 is five reais; `cashback` above takes a percentage instead.
 */
const cashbackOf =
  (amount: number): Deal =>
  (price) => ({ type: 'cashback_absolute', price, cashback_absolute: amount });
/**
 * Has the same type as `reducedTo`; only the missing discounted price tells them apart.
 */
const regular: Deal = (price) => ({ type: 'general', price });

const star: AppSaleTag = { active: true, image: null };
const organic: AppSaleTag = {
  active: true,
  image: picture(['seedling'], { background: '#d7efe0', width: 64, height: 64 }),
};
/**
 * Has the same image as `organic`, so only `active` says whether the tag applies.
 */
const inactiveTag: AppSaleTag = { ...organic, active: false };
/**
 * The relative price is in reais, unlike the cents elsewhere in a record: 0.6 is sixty centavos.
 * It can be null.
 */
const per = (amount: number, unit: string, reais: number | null): { processing_units: ProcessingUnits } => ({
  processing_units: {
    packaging_unit: 'UN',
    quantity_packaging: 1,
    proportional_amount: amount,
    proportional_unit: unit,
    relative_price: reais,
  },
});

/** An offer for several products, or for one that isn't in the catalogue: it has its own name and price. */
const customProduct = (name: string, icons: string[] | null, price: number | null = null): OfferFields => ({
  name,
  icons,
  price,
});
/** The products of such an offer are identified by their group. */
const productGroup = (group_id: string): OfferFields => ({ group_id, sku: null, product_type: null });

/**
 * Order matters: a row's position sets its offer's id and default end date, so a row inserted in
 * the middle shifts the ids of all later offers. By theme there are seven rows for barbecue, seven
 * for cleaning, three for breakfast and one for dessert.
 */
const forEverybody: Row[] = [
  ['Fraldinha bovina', reducedTo(3690), { maximum_per_client: 3, theme: 'barbecue' }],
  ['Feijão-carioca', reducedTo(599), { minimum_per_client: 2, maximum_per_client: 6, ...per(100, 'GRAMAS', 0.6) }],
  ['Leite desnatado', takePay(6, 5), { maximum_per_client: 2 }],
  ['Tomate italiano', percent(25), { tag: organic }],
  [
    'Café solúvel',
    combo(2990),
    customProduct(
      'Combo café da manhã: café solúvel, pão de forma e geleia',
      ['hot-beverage', 'bread', 'strawberry'],
      3838,
    ),
  ],
  ['Vinho tinto seco', cashback(10)],
  [
    'Hidratante de aveia',
    points(50),
    { ...customProduct('Linha Florelis de cuidados', ['lotion-bottle']), ...productGroup('florelis') },
  ],
  ['Pão de queijo', reducedTo(1090), { minimum_per_client: 1, theme: 'breakfast' }],
  ['Ração para cães adultos', cashbackOf(500), { maximum_per_client: 4 }],
  ['Queijo muçarela fatiado', regular, { tag: star }],
  ['Cerveja pilsen em lata', takePay(12, 10), { theme: 'barbecue' }],
  ['Chocolate 70% cacau', points(30), { tag: star }],
  ['Morango', reducedTo(649), { tag: inactiveTag }],
  ['Linguiça toscana', reducedTo(1590), { theme: 'barbecue' }],
  ['Coxa e sobrecoxa', percent(15), { theme: 'barbecue' }],
  ['Costela bovina', reducedTo(2290), { maximum_per_client: 5, theme: 'barbecue' }],
  ['Refrigerante de guaraná', points(20), { theme: 'barbecue' }],
  ['Cerveja sem álcool', cashback(5), { theme: 'barbecue' }],
  ['Iogurte com mel', reducedTo(790), { theme: 'breakfast' }],
  ['Geleia de morango', percent(20), { theme: 'breakfast' }],
  [
    'Pão de forma integral',
    cashback(5),
    { ...customProduct('Todos os pães da padaria', null), ...productGroup('paes') },
  ],
  ['Sabão em pó', reducedTo(1590), { ...per(1, 'QUILO', 9.94), theme: 'cleaning' }],
  ['Detergente neutro', takePay(4, 3), { maximum_per_client: 3, theme: 'cleaning' }],
  ['Amaciante de roupas', reducedTo(1090), { ...per(1, 'LITRO', 5.45), theme: 'cleaning' }],
  ['Água sanitária', reducedTo(499), { ...per(1, 'LITRO', null), theme: 'cleaning' }],
  ['Esponja multiúso', percent(30), { theme: 'cleaning' }],
  ['Desinfetante de eucalipto', cashback(2.5), { theme: 'cleaning' }],
  ['Saco para lixo 50 L', reducedTo(1190), { theme: 'cleaning' }],
  [
    'Espumante brut',
    percent(30),
    { ...customProduct('Vinhos selecionados da adega', ['wine-glass']), ...productGroup('adega') },
  ],
  ['Sorvete de creme', reducedTo(1890), { maximum_per_client: 2, theme: 'dessert' }],
  // Only in the store by the river.
  ['Filé de tilápia', reducedTo(3990), { unitIds: ['u-303'] }],
  [
    'Macarrão parafuso',
    combo(1990),
    customProduct(
      'Combo macarronada: 2 massas, 2 molhos e queijo ralado',
      ['spaghetti', 'tomato', 'cheese-wedge'],
      2446,
    ),
  ],
  ['Fralda tamanho G', reducedTo(4490), { minimum_per_client: 2 }],
  ['Pizza de muçarela', reducedTo(1780), { discount_percentage: 0 }],
  ['Creme dental de menta', takePay(3, 2), { maximum_per_client: 2 }],
];

/**
 * The first row without a theme, 'Café solúvel', becomes the offer that is already activated.
 * Putting another such row before it changes that.
 */
const toActivate: Row[] = [
  ['Macarrão parafuso', reducedTo(349), { theme: 'pasta' }],
  ['Molho de tomate tradicional', takePay(5, 4), { theme: 'pasta' }],
  ['Azeitona verde sem caroço', reducedTo(699), { theme: 'pasta' }],
  ['Café solúvel', reducedTo(1290), { maximum_per_client: 2 }],
  ['Filé de peito de frango', reducedTo(1790), { maximum_per_client: 4 }],
  ['Ovos brancos', reducedTo(899), { minimum_per_client: 2 }],
  ['Maçã vermelha', percent(30)],
  ['Suco de laranja', takePay(3, 2), { maximum_per_client: 1 }],
  ['Manteiga com sal', reducedTo(990), { refusesActivation: true }],
  ['Biscoito recheado de chocolate', points(100)],
  ['Xampu de babosa', cashback(15)],
  ['Achocolatado em pó', reducedTo(699)],
  ['Lenço umedecido', cashbackOf(200)],
  ['Ração para gatos castrados', percent(10)],
];

/**
 * These go to `ids.ana` unless a row names its own person, as the last one does.
 */
const forOneShopper: Row[] = [
  ['Café solúvel', reducedTo(1190), { maximum_per_client: 1 }],
  ['Leite sem lactose', takePay(4, 3), { maximum_per_client: 1 }],
  ['Açaí com banana', reducedTo(1790)],
  ['Hambúrguer artesanal', percent(20)],
  ['Chá de camomila', cashback(20)],
  ['Farinha de trigo', reducedTo(389), { minimum_per_client: 10, personId: ids.company }],
];

/**
 * The time is in UTC but the date is São Paulo's, so they can differ: an end at 01:30 UTC falls on
 * the previous day there, at 22:30. The 'sv' locale writes the date as year-month-day. A negative
 * count gives an offer that has already ended.
 */
const endsInHours = (count: number): OfferFields => {
  const end = new Date(Date.now() + count * 3_600_000);
  return { end_time: end.toISOString(), end_date: end.toLocaleDateString('sv', { timeZone: 'America/Sao_Paulo' }) };
};
/** With São Paulo's UTC offset: a countdown needs the exact moment. */
const endsInEvening = (days: number): OfferFields => ({
  end_date: day(days),
  end_time: `${dayAt(days, '20:00')}-03:00`,
});

/**
 * A function, unlike the other row lists, because the end times count from the moment of the call.
 * As a constant, the 45 minutes of the first row would run from the loading of the module.
 */
const flash = (): Row[] => [
  ['Pão francês', reducedTo(1190), endsInHours(0.75)],
  ['Alface crespa', percent(40), endsInHours(3)],
  ['Contrafilé bovino', reducedTo(3690), { ...endsInEvening(1), maximum_per_client: 2 }],
  ['Água de coco', takePay(2, 1), endsInEvening(3)],
  ['Camarão descascado', reducedTo(2990), endsInHours(-2)],
];

/** The categories that the fine-food store has too. */
const emporiumCategories = ['Pães', 'Queijos e frios', 'Cervejas e vinhos', 'Chocolates e balas', 'Café da manhã'];

function offer([name, deal, overrides]: Row, index: number): OfferRecord {
  // The first category that lists the name wins, so a name found in two categories can't reach the
  // second.
  const category = categories.find(({ products }) => products.some((each) => each.name === name));
  const product = category?.products.find((each) => each.name === name);
  // One misspelt row stops the whole of `offerState`.
  if (!category || !product) throw new Error(`No category has "${name}"`);
  const byWeight = product.size === 'kg';
  // 'kg' and 'un' are units of sale and stay out of the name; other sizes are added after the
  // brand.
  const size = ['kg', 'un'].includes(product.size) ? null : product.size;
  // Spreads the end dates over 2 to 14 days: indexes 0, 1, 2 and 3 give 2, 7, 12 and 4. Any 13
  // rows in a row get different values.
  const days = 2 + ((index * 5) % 13);
  // Later spreads win: defaults, then the deal, then the row's overrides. The deal must get the
  // overriding price to work out its discount, and the check is for undefined because null is a
  // valid override meaning no price. So the coffee combo is reckoned from 3838, and the pizza's
  // `discount_percentage` of 0 replaces the computed one.
  return {
    id: String(7001 + index),
    name: [product.name, category.brands[0], size].filter(Boolean).join(' '),
    icons: [product.icon],
    // The same for all offers of a product.
    sku: `${category.id}${String(category.products.indexOf(product) + 1).padStart(2, '0')}`,
    // Other products have it too.
    group_id: category.id,
    departmentId: category.departmentId,
    categoryId: category.id,
    unitIds: ['u-301', 'u-302', 'u-303', 'u-304', ...(emporiumCategories.includes(category.name) ? ['u-306'] : [])],
    personId: null,
    theme: null,
    refusesActivation: false,
    activatable: false,
    flash: false,
    product_type: byWeight ? 'WEIGHT' : 'UNIT',
    measure_unit: byWeight ? 'KG' : 'UN',
    end_date: day(days),
    end_time: dayAt(days, '23:59'),
    price: null,
    discounted_price: null,
    cashback_absolute: null,
    ...deal(overrides?.price === undefined ? product.price : overrides.price),
    ...overrides,
  };
}

/**
 * A row's own overrides beat the common fields. New rows are returned, so the shared constants
 * stay unchanged.
 */
const withFields = (rows: Row[], common: OfferFields): Row[] =>
  rows.map(([name, deal, overrides]) => [name, deal, { ...common, ...overrides }]);

export type Activation = { personId: string; offerId: string; at: string };
/** Favourites belong to products: the heart is filled in all of a product's offers. */
export type Favorite = { personId: string; sku: string | null; groupId: string | null; at: string };

/**
 * Each text picks the first offer whose name starts with it. 'Café solúvel' skips the earlier
 * combo, whose name starts differently, and so gets a product's `sku`; 'Linha Florelis' has only
 * its group. The dates run from 20 to 13 days ago.
 */
const favorites = (offers: OfferRecord[]): Favorite[] =>
  ['Fraldinha', 'Café solúvel', 'Pão de queijo', 'Morango', 'Linha Florelis', 'Sabão em pó', 'Vinho', 'Ovos'].map(
    (name, index) => {
      // A text that matches no offer throws here, so renaming a product or brand row can break
      // this list.
      const { sku, group_id } = offers.find((each) => each.name.startsWith(name))!;
      return { personId: ids.ana, sku: sku ?? null, groupId: group_id ?? null, at: dayAt(index - 20, '10:30') };
    },
  );

/**
 * The groups are joined before `offer` runs, so the index counts on through all four and no id
 * occurs twice.
 */
export function offerState() {
  const offers = [
    ...forEverybody,
    ...withFields(flash(), { flash: true }),
    ...withFields(toActivate, { activatable: true }),
    ...withFields(forOneShopper, { personId: ids.ana }),
  ].map(offer);
  // Themed offers are passed over, so none of the pasta offers starts out activated.
  const activated = offers.find(({ activatable, theme }) => activatable && !theme)!;
  const offerActivations: Activation[] = [{ personId: ids.ana, offerId: activated.id, at: dayAt(-1, '14:05') }];
  return { offers, offerActivations, favoriteProducts: favorites(offers) };
}
