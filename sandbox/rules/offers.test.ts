/** @jest-environment node */
import { ACTIVATE_SALE_MUTATION } from '@/api/offers/ActivateSale';
import { APP_SALE_DETAILS_QUERY } from '@/api/offers/AppSaleDetails';
import { APP_SALES_QUERY } from '@/api/offers/AppSales';
import { GET_DEPARTMENTS_QUERY } from '@/api/offers/GetDepartments';
import { UPDATE_FAVORITE_STATUS_MUTATION } from '@/api/offers/UpdateFavoriteStatus';
import { sandboxClient, logIn } from '../client';
import { createSandbox } from '../sandbox';

type Send = ReturnType<typeof sandboxClient>;

const sandbox = createSandbox();
const guest = sandboxClient(sandbox);
const unit = '0041';
const list = async (variables: object = {}, send: Send = guest) =>
  (await send(APP_SALES_QUERY, { page: 1, pageSize: 100, unit, ...variables })).data.appSales;
const offers = async (variables?: object, send?: Send): Promise<any[]> => (await list(variables, send)).appSales;
const idsOf = (records: any[]) => records.map(({ id }) => id);

let ana: Send;
beforeEach(async () => {
  sandbox.reset();
  ({ send: ana } = await logIn(sandbox, 'ana@example.com'));
});

it('has every kind of offer in the main unit, with and without a price', async () => {
  const shown = await offers();
  const kinds = new Set(shown.map(({ type, price }) => `${type}${price ? '' : ' without price'}`));
  expect([...kinds].sort()).toEqual([
    'cashback_absolute',
    'cashback_percentage',
    'cashback_percentage without price',
    'combo',
    'general',
    'percentage',
    'percentage without price',
    'points',
    'points without price',
    'takepay',
  ]);
  const general = shown.filter(({ type }) => type === 'general');
  expect(new Set(general.map((each) => each.discounted_price && Math.min(each.minimum_per_client ?? 0, 2)))).toEqual(
    new Set([null, 0, 1, 2]),
  );
});

it.each([
  ['only those', { activatable: true }, [true]],
  ['none', { activatable: false }, [false]],
  ['both', {}, [false, true]],
  ['all of a campaign', { activatable: false, campaignId: 'campaign-3' }, [true]],
  ['none beside a campaign', { activatable: false, relatedCampaignId: 'campaign-3' }, [false]],
])('of the offers that need activation, returns %s for %j', async (_, variables, expected) => {
  const found = new Set((await offers(variables)).map(({ activatable }) => activatable));
  expect([...found].sort()).toEqual(expected);
});

it.each([
  ['offersScheduleId', 'relatedOffersScheduleId', 'schedule'],
  ['campaignId', 'relatedCampaignId', 'campaign'],
  ['omniCampaignId', 'relatedOmniCampaignId', 'omni'],
])('holds none, three and seven offers by %s, and others related to them', async (kind, related, name) => {
  for (const count of [0, 3, 7]) {
    const members = idsOf(await offers({ [kind]: `${name}-${count}`, activatable: false }));
    const relatives = idsOf(await offers({ [related]: `${name}-${count}`, activatable: false }));
    expect(members).toHaveLength(count);
    if (count === 3) expect(relatives.length).toBeGreaterThanOrEqual(4);
    expect(relatives.filter((id) => members.includes(id))).toEqual([]);
  }
  expect(await offers({ [kind]: 'highlight-7' })).toEqual([]);
});

it('hides an offer made for one shopper from everybody else', async () => {
  const own = await offers({ personalized: true }, ana);
  expect(own).toHaveLength(5);
  const id = own[0].id;
  expect((await ana(APP_SALE_DETAILS_QUERY, { appSaleId: id })).data.appSale.personalized).toBe(true);
  expect((await guest(APP_SALE_DETAILS_QUERY, { appSaleId: id })).data.appSale).toBeNull();
  expect(await offers({ personalized: true })).toEqual([]);
  expect(idsOf(await offers())).not.toContain(id);
});

it('puts the flash offer that ends next first and those that have ended last', async () => {
  const ends = (await offers({ isFlash: true, sortBy: 'END_TIME_ASC' })).map(({ end_time }) => Date.parse(end_time));
  const running = ends.slice(0, -1);
  expect(running).toEqual([...running].sort((a, b) => a - b));
  expect(running[0]).toBeGreaterThan(Date.now());
  expect(ends.at(-1)).toBeLessThan(Date.now());
});

it.each([
  ['SMALLER_PRICE', ({ price, discounted_price }: any) => discounted_price ?? price ?? Infinity],
  ['BIGGER_DISCOUNT', ({ discount_percentage }: any) => -(discount_percentage ?? 0)],
])('sorts by %s over all pages', async (sortBy, rank) => {
  const pages = await Promise.all([1, 2, 3, 4, 5, 6].map((page) => list({ page, pageSize: 10, sortBy })));
  const ranks = pages.flatMap(({ appSales }) => appSales.map(rank));
  expect(ranks).toHaveLength(pages[0].records);
  expect(ranks).toEqual([...ranks].sort((a, b) => (a === b ? 0 : a - b)));
});

it('finds names without their accents, and every department and category that it offers as a filter', async () => {
  expect((await offers({ search: ' LINGUICA ' })).map(({ name }) => name)).toEqual(['Linguiça toscana']);
  const { clubDepartments } = (await guest(GET_DEPARTMENTS_QUERY, { unit, personalized: false })).data;
  expect(clubDepartments.length).toBeGreaterThan(5);
  for (const { id: departmentId, categories } of clubDepartments)
    for (const { id: categoryId } of categories)
      expect(await offers({ departmentId, categoryId, activatable: false })).not.toEqual([]);
});

it('activates an offer for the current shopper only, unless it is refused', async () => {
  const activate = async (id: string, send = ana) => (await send(ACTIVATE_SALE_MUTATION, { id })).data.activateSale;
  const activated = async (id: string, send: Send) =>
    (await send(APP_SALE_DETAILS_QUERY, { appSaleId: id })).data.appSale.activated;
  const [offer] = (await offers({ activatable: true }, ana)).filter((each) => !each.activated);
  expect(await activate(offer.id)).toBe(true);
  expect([await activated(offer.id, ana), await activated(offer.id, guest)]).toEqual([true, false]);

  const [refused] = await offers({ search: 'manteiga' });
  const [plain] = await offers({ activatable: false });
  expect([await activate(refused.id), await activate(plain.id)]).toEqual([false, false]);
  expect((await guest(ACTIVATE_SALE_MUTATION, { id: offer.id })).errors).toHaveLength(1);
});

it('can end the offers of one unit', async () => {
  sandbox.do({ action: 'endOffers', unit, activatable: false });
  expect(new Set((await offers()).map(({ activatable }) => activatable))).toEqual(new Set([true]));
  sandbox.do({ action: 'endOffers', unit });
  expect(await offers()).toEqual([]);
  expect(await offers({ unit: '0042' })).not.toEqual([]);
});

describe('favourites', () => {
  const favorites = (variables: object = {}) =>
    list({ page: 0, pageSize: 6, favorited: true, sortBy: 'FAVORITED_DATE_ASC', ...variables }, ana);
  const mark = async (favorite: boolean, { sku, group_id: groupId }: any) =>
    (await ana(UPDATE_FAVORITE_STATUS_MUTATION, { favorite, sku, groupId })).data.updateProductFavoriteStatus;

  it('belong to the product: all of its offers are marked, and no other', async () => {
    const coffee = await offers({ search: 'cafe soluvel campo' }, ana);
    expect(coffee.map(({ favorited }) => favorited)).toEqual([true, true]);
    expect(await mark(false, coffee[0])).toEqual({ favorited: false, success: true });
    expect((await offers({ search: 'cafe soluvel campo' }, ana)).map(({ favorited }) => favorited)).toEqual([
      false,
      false,
    ]);
    const [combo] = await offers({ types: ['combo'] });
    expect((await mark(true, combo)).success).toBe(false);
  });

  it('are paginated by cursor without a gap if one is removed meanwhile, newest last', async () => {
    const first = await favorites();
    await mark(false, first.appSales[0]);
    const second = await favorites({ cursor: first.nextCursor });
    expect(second.nextCursor).toBeNull();
    expect(idsOf([...first.appSales, ...second.appSales])).toHaveLength(first.records);

    const [fresh] = (await offers({}, ana)).filter(({ favorited, sku }) => !favorited && sku);
    await mark(true, fresh);
    expect((await favorites({ sortBy: 'FAVORITED_DATE_DESC' })).appSales[0].id).toBe(fresh.id);
    expect((await list({ favorited: true })).records).toBe(0);
  });
});
