/*
 * Builds the sandbox's raffles from a table of campaigns whose days are offsets from today, so a
 * raffle keeps its status whatever the calendar date. Each campaign becomes one record: its status
 * comes from its period and the days of its draws, its products and groups come from the shop's
 * categories, and its lucky numbers come from the store purchases made in the period. A campaign's
 * position in the table feeds its ids and lucky numbers, so the order of the table matters.
 * Nothing is drawn at random: each call computes the records anew and arrives at the same lucky
 * numbers.
 */
import { dayAt, midnight } from '../dates';
import { picture } from '../pictures';
import type { RafflePrizeStatus, RaffleRules, RaffleStatus } from '../types.generated';
import { categories } from './departments';
import { ids } from './people';
import { purchases, type Purchase } from './purchases';

/**
 * The unit of `value` depends on `type`: items for BY_SELECTED_ITEMS_QUANTITY, reais (not cents)
 * for the other types.
 */
type Rules = Pick<RaffleRules, 'type' | 'acceleration_operation' | 'acceleration_value'> & { value: number };

type Prize = {
  _id: string;
  title: string;
  image_url: string | null;
  raffle_date: string;
  eligibility_start_date: string;
  eligibility_end_date: string;
  status: RafflePrizeStatus;
  /**
   * Holds one id or none, since a draw names at most one winner.
   */
  winnerIds: string[];
};

type Group = {
  uuid: string;
  name: string;
  image_url: string;
  products: { name: string; image: string; ean: string }[];
  trigger_value: number;
  acceleration_value: number;
  max_per_coupon_value: number | null;
};

export type RaffleRecord = {
  _id: string;
  title: string;
  banner_url: string | null;
  status: RaffleStatus;
  start_date: string;
  end_date: string;
  app_start_exhibition_date: string;
  app_end_exhibition_date: string;
  register_number: string;
  app_description: string;
  rules: Rules;
  rules_url: string;
  max_numbers_per_person: number | null;
  /**
   * Null when the campaign sets no `perPurchase`, although numbers() then still stops at 50 for
   * each purchase.
   */
  max_numbers_per_coupon: number | null;
  terms: string;
  unitIds: string[];
  prizes: Prize[];
  products: { name: string; image: string | null; type: string }[];
  groups: Group[];
  /** Shoppers who accepted the terms. */
  acceptedBy: string[];
  /**
   * `coupon_id` is the purchase's id plus a count from 1: two numbers earned by a purchase 7-2000
   * get 7-2000-1 and 7-2000-2.
   */
  luckyNumbers: { personId: string; number: string; coupon_id: string; created_at: string }[];
};

/** Days are counted from today; a draw on day 0 is due today. */
type Draw = [title: string, icon: string | null, day: number, winnerId?: string];

type Campaign = {
  title: string;
  icons: string[];
  background: string;
  /**
   * Both days belong to the period, which opens at 00:00 on the first and closes at 23:59 on the
   * last.
   */
  days: [first: number, last: number];
  description: string;
  rules: Rules;
  perPerson?: number;
  perPurchase?: number;
  /** The units where it runs; by default, all of the main flag. */
  unitIds?: string[];
  /**
   * A draw four or more days ago needs a winner here, because its prize is marked GIVEN whether or
   * not one is named.
   */
  draws: Draw[];
  /** Names of the categories whose goods take part. */
  categories?: string[];
  /**
   * Adds a group for each of the shop's categories, whatever `categories` lists.
   */
  grouped?: boolean;
  /** The shoppers who have accepted the terms; undefined for a raffle without terms. */
  acceptedBy?: string[];
};

/**
 * Records without units of their own share this one array, so it must not be changed in place.
 */
const market = ['u-301', 'u-302', 'u-303', 'u-304'];

/**
 * Between them the campaigns reach each status that statusOf() can return. Add new ones at the
 * end: moving one changes the ids, register numbers and lucky numbers of those after it.
 */
const campaigns: Campaign[] = [
  {
    title: 'Aniversário Mercado Vila',
    icons: ['birthday-cake', 'automobile', 'party-popper'],
    background: '#0b6b3a',
    days: [-45, 30],
    description:
      'O Mercado Vila faz aniversário e quem ganha o presente é você! A cada R$ 50,00 em compras com o seu CPF, você ' +
      'recebe um número da sorte para concorrer a um carro zero quilômetro, a motos e a vales-compra. Toda semana tem ' +
      'sorteio, e os seus números continuam valendo até o final da campanha. Guarde os cupons fiscais: eles são ' +
      'pedidos na entrega dos prêmios. Boa sorte!',
    rules: { type: 'BY_COUPON_TOTAL_VALUE', value: 50 },
    perPerson: 200,
    draws: [
      ['Vale-compra de R$ 500,00', 'shopping-cart', -20, ids.ana],
      ['Vale-compra de R$ 1.000,00', 'shopping-cart', -10, ids.gilda],
      ['Bicicleta aro 29', 'bicycle', -1],
      ['Moto 160 cc', 'motorcycle', 0],
      ['Um ano de compras', 'shopping-bags', 14],
      ['Carro zero quilômetro', 'automobile', 31],
      ['Brinde surpresa', null, 31],
    ],
  },
  {
    title: 'Cozinha dos sonhos',
    icons: ['cook', 'fork-and-knife-with-plate'],
    background: '#9c3d10',
    days: [-12, 40],
    description: 'Leve produtos participantes e multiplique as suas chances de reformar a cozinha.',
    rules: {
      type: 'BY_COUPON_TOTAL_VALUE_ACCELERATOR_PRODUCT_GROUPS_WITH_CUMULATIVE',
      value: 80,
      acceleration_operation: 'ADD',
      acceleration_value: 1,
    },
    perPerson: 100,
    perPurchase: 10,
    draws: [['Cozinha planejada completa', 'cooking', 42]],
    grouped: true,
    acceptedBy: [],
  },
  {
    title: 'Churrasco premiado',
    icons: ['meat-on-bone', 'fire'],
    background: '#7a1420',
    days: [-8, 20],
    description: 'Carnes, bebidas e um kit completo para reunir a família.',
    rules: {
      type: 'BY_COUPON_TOTAL_VALUE_ACCELERATOR_PRODUCT',
      value: 60,
      acceleration_operation: 'MULTIPLY',
      acceleration_value: 2,
    },
    draws: [
      ['Churrasqueira a gás', 'fire', 21],
      ['Kit churrasco', 'kitchen-knife', 21],
    ],
    categories: ['Bovinos', 'Aves e suínos', 'Cervejas e vinhos'],
    acceptedBy: [ids.ana],
  },
  {
    title: 'Café da manhã em família',
    icons: ['hot-beverage', 'croissant'],
    background: '#6b4423',
    days: [-15, 10],
    description: 'Um produto participante na compra já vale mais números.',
    rules: {
      type: 'BY_COUPON_TOTAL_VALUE_ACCELERATOR_PRODUCT',
      value: 40,
      acceleration_operation: 'ADD',
      acceleration_value: 3,
    },
    draws: [['Cafeteira automática', 'hot-beverage', 12]],
    categories: ['Café da manhã', 'Pães'],
  },
  {
    title: 'Leve a feira para casa',
    icons: ['red-apple', 'broccoli'],
    background: '#3c7d22',
    days: [-5, 25],
    description: 'Três unidades de produtos selecionados valem um cupom.',
    rules: { type: 'BY_SELECTED_ITEMS_QUANTITY', value: 3 },
    draws: [['Seis meses de hortifrúti', 'basket', 27]],
    categories: ['Frutas', 'Verduras e legumes'],
    unitIds: ['u-301', 'u-302'],
  },
  {
    title: 'Beleza que dá sorte',
    icons: ['lotion-bottle', 'sparkles'],
    background: '#8a2c7d',
    days: [-3, 33],
    description: 'Compras de higiene e beleza concorrem a um dia de cuidados.',
    rules: { type: 'BY_SELECTED_ITEMS_VALUE', value: 25 },
    draws: [['Dia de cuidados para duas pessoas', 'lotus', 35]],
    categories: ['Corpo e cabelo', 'Saúde bucal'],
    unitIds: ['u-301', 'u-303'],
  },
  {
    title: 'Faxina premiada',
    icons: ['broom', 'bubbles'],
    background: '#0f6e6a',
    days: [6, 50],
    description: 'Em breve: inclua um produto de limpeza na compra e concorra.',
    rules: { type: 'BY_COUPON_TOTAL_VALUE_PARTICIPANT_PRODUCT', value: 70 },
    draws: [['Um ano de produtos de limpeza', 'bucket', 52]],
    categories: ['Roupas', 'Casa'],
  },
  {
    title: 'Doce sorte',
    icons: ['chocolate-bar', 'candy'],
    background: '#5a2a1a',
    days: [-40, -4],
    description: 'As compras já se encerraram. Estamos apurando quem ganhou.',
    rules: {
      type: 'BY_COUPON_TOTAL_VALUE_ACCELERATOR_PRODUCT',
      value: 30,
      acceleration_operation: 'MULTIPLY',
      acceleration_value: 1,
    },
    draws: [['Cesta de chocolates', 'chocolate-bar', -2]],
    categories: ['Chocolates e balas'],
  },
  {
    title: 'Férias na praia',
    icons: ['beach-with-umbrella', 'sun'],
    background: '#1467a8',
    days: [-95, -35],
    description: 'Uma semana à beira-mar com tudo pago, para quatro pessoas.',
    rules: { type: 'BY_COUPON_TOTAL_VALUE', value: 100 },
    perPurchase: 1,
    draws: [
      ['Viagem para quatro pessoas', 'palm-tree', -32, ids.company],
      ['Kit praia', 'umbrella-on-ground', -32, ids.ana],
    ],
  },
  {
    title: 'Volta às aulas',
    icons: ['backpack', 'pencil'],
    background: '#c25a00',
    days: [-80, -30],
    description: 'Material escolar completo para o ano inteiro.',
    rules: { type: 'BY_COUPON_TOTAL_VALUE', value: 120 },
    perPurchase: 3,
    draws: [['Notebook', 'laptop', -28, ids.diego]],
    unitIds: ['u-301', 'u-304'],
  },
];

/**
 * Winners are in processing for three days. A draw on day 0 is still awaited, days -1 to -3 are in
 * processing, and from day -4 back the prize is given: the bicycle of day -1 is in processing, the
 * voucher of day -10 is given.
 */
const statusOfDraw = (day: number): RafflePrizeStatus => {
  if (day >= 0) return 'AWAITING_RAFFLE_DATE';
  return day > -4 ? 'PROCESSING_WINNERS' : 'GIVEN';
};

/**
 * The order of the checks matters, as the draws count only once the period is over; a raffle whose
 * last day is today is still ongoing. One prize not yet given then holds back the whole raffle:
 * "Doce sorte" closed on day -4, but its draw on day -2 is in processing, so the raffle is too.
 * With no draws, every() is true and the raffle would be finished.
 */
function statusOf({ days: [first, last], draws }: Campaign): RaffleStatus {
  if (first > 0) return 'SCHEDULED';
  if (last >= 0) return 'ONGOING';
  return draws.every(([, , day]) => statusOfDraw(day) === 'GIVEN') ? 'FINISHED' : 'PROCESSING_WINNERS';
}

/**
 * Goes into raffles that have an `acceptedBy` list, even an empty one; the others get an empty
 * string.
 */
const terms =
  '<h3>Participação no sorteio</h3><p>Ao aceitar, você autoriza o Mercado Vila a usar o seu CPF e as suas compras ' +
  'para gerar números da sorte e a entrar em contato caso você seja sorteado.</p><p>Você pode pedir a exclusão dos ' +
  'seus dados a qualquer momento em <strong>Fale conosco</strong>.</p>';

/**
 * The limits cycle with the position of the category, at different lengths, to vary the
 * combinations: position 4 has trigger 10, acceleration 2 and a maximum of 5, position 6 has 20, 1
 * and no maximum. Each `ean` has 13 digits and stays unique while category ids are numeric and a
 * category has at most 100 products.
 */
const groups = (raffleId: string): Group[] =>
  categories.map(({ id, name, products }, index) => ({
    uuid: `${raffleId}-group-${id}`,
    name,
    image_url: picture(products.slice(0, 2).map(({ icon }) => icon)),
    products: products.map((product, productIndex) => ({
      name: product.name,
      image: picture([product.icon]),
      ean: String(2_000_000_000_000 + Number(id) * 100 + productIndex),
    })),
    trigger_value: 10 + (index % 4) * 5,
    acceleration_value: 1 + (index % 3),
    max_per_coupon_value: [null, 5, 1][index % 3]!,
  }));

/**
 * Returns a lucky number for every `rules.value` reais or items of each purchase in the period, as if all products
 * took part. Each shopper's newest come first.
 */
function numbers({ days: [first, last], rules, perPurchase = 50, acceptedBy }: Campaign, raffleIndex: number) {
  // `paid` is in cents and already without the discount, so R$ 129,90 at one number for every R$
  // 50 gives floor(129.9 / 50) = 2. For item rules each line counts once, whatever its quantity: 7
  // lines at 3 items give 2.
  const earned = ({ paid, lines }: Purchase) =>
    Math.floor((rules.type === 'BY_SELECTED_ITEMS_QUANTITY' ? lines.length : paid / 100) / rules.value);
  // `daysAgo` grows into the past while campaign days grow into the future, hence the minus sign.
  // For a period from -45 to 30, purchases made 2, 18 and 34 days ago count and one made 50 days
  // ago doesn't. A missing `acceptedBy` lets everyone in, but an empty one lets nobody in, so
  // "Cozinha dos sonhos" starts without numbers.
  return purchases()
    .filter(({ daysAgo }) => -daysAgo >= first && -daysAgo <= last)
    .filter(({ personId }) => !acceptedBy || acceptedBy.includes(personId))
    .flatMap((purchase) =>
      Array.from({ length: Math.min(perPurchase, earned(purchase)) }, (_, index) => {
        const { id, personId, countedAt } = purchase;
        // Purchase ids must be digits around a single hyphen, or this becomes NaN. In the first
        // raffle, purchase 1-2000 gives 12000 * 7919 = 95028000, whose last six digits are 028000;
        // its second number is 31337 higher, 059337. That step shares no factor with 1,000,000, so
        // numbers within one purchase don't repeat. The padding below keeps leading zeros.
        const number = (Number(id.replace('-', '')) * 7919 + raffleIndex * 104729 + index * 31337) % 1_000_000;
        return {
          personId,
          number: String(number).padStart(6, '0'),
          coupon_id: `${id}-${index + 1}`,
          created_at: countedAt,
        };
      }),
    );
}

/**
 * The app shows a raffle from 10 days before it starts until 45 days after it ends. Purchases
 * count for a prize until its draw or the end of the raffle, whichever comes first: with a last
 * day of 30, the draw on day 14 closes on day 14 and the draw on day 31 closes on day 30. A
 * campaign without `categories` gets no products, and a draw without an icon keeps a null image.
 */
const raffle = (campaign: Campaign, index: number): RaffleRecord => {
  const { title, icons, background, days, description, rules, perPerson, perPurchase, acceptedBy } = campaign;
  // Counts from 1. Prize ids, group ids and the path of the rules are built from it.
  const _id = `raffle-${index + 1}`;
  const [first, last] = days;
  return {
    _id,
    title,
    banner_url: picture(icons, { text: title, background, width: 1065, height: 420 }),
    status: statusOf(campaign),
    start_date: dayAt(first, '00:00'),
    end_date: dayAt(last, '23:59'),
    app_start_exhibition_date: dayAt(first - 10, '00:00'),
    app_end_exhibition_date: dayAt(last + 45, '23:59'),
    register_number: String(4_000_213 + index * 1_187),
    app_description: description,
    rules,
    rules_url: `/rules/${_id}.pdf`,
    max_numbers_per_person: perPerson ?? null,
    max_numbers_per_coupon: perPurchase ?? null,
    terms: acceptedBy ? terms : '',
    unitIds: campaign.unitIds ?? market,
    prizes: campaign.draws.map(([prize, icon, day, winnerId], drawIndex) => ({
      _id: `${_id}-prize-${drawIndex + 1}`,
      title: prize,
      image_url: icon && picture([icon], { background: '#f4f1ea', width: 480, height: 320 }),
      raffle_date: midnight(day),
      eligibility_start_date: midnight(first),
      eligibility_end_date: midnight(Math.min(day, last)),
      status: statusOfDraw(day),
      winnerIds: winnerId ? [winnerId] : [],
    })),
    products: categories
      .filter(({ name }) => campaign.categories?.includes(name))
      .flatMap(({ name: type, products }) => products.map(({ name, icon }) => ({ name, type, image: picture([icon]) })))
      // One of them has no picture.
      .map((product, productIndex) => (productIndex === 3 ? { ...product, image: null } : product)),
    groups: campaign.grouped ? groups(_id) : [],
    // A copy: what shoppers accept must not outlive a reset.
    acceptedBy: [...(acceptedBy ?? [])],
    luckyNumbers: numbers(campaign, index),
  };
};

/**
 * map() passes the position as the second argument, which raffle() needs. `rules` still points
 * into the table above, so replace it in a record rather than changing it in place.
 */
export const raffleState = () => ({ raffles: campaigns.map(raffle) });
