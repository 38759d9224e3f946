/** @jest-environment node */
import { ACTIVATE_SALE_MUTATION } from '@/api/offers/ActivateSale';
import { APP_SALE_DETAILS_QUERY } from '@/api/offers/AppSaleDetails';
import { APP_SALES_QUERY } from '@/api/offers/AppSales';
import { GET_DEPARTMENTS_QUERY } from '@/api/offers/GetDepartments';
import { UPDATE_FAVORITE_STATUS_MUTATION } from '@/api/offers/UpdateFavoriteStatus';
import { logIn, sandboxClient } from '../client';
import { createSandbox } from '../sandbox';

type Send = ReturnType<typeof sandboxClient>;

const sandbox = createSandbox();
const sendAsGuest = sandboxClient(sandbox);
const unit = '0041';
/**
 * Asks for up to 100 offers of the main unit on one page, as a guest unless another client is
 * passed. A test can override each of these variables.
 */
const list = async (variables: object = {}, send: Send = sendAsGuest) =>
  (await send(APP_SALES_QUERY, { page: 1, pageSize: 100, unit, ...variables })).data.appSales;
const offers = async (variables?: object, send?: Send): Promise<any[]> => (await list(variables, send)).appSales;
const idsOf = (records: any[]) => records.map(({ id }) => id);

let sendAsAna: Send;
beforeEach(async () => {
  // Favourites, activations and ended offers change the state, so each test starts from the
  // initial data with a new login.
  sandbox.reset();
  ({ send: sendAsAna } = await logIn(sandbox, 'ana@example.com'));
});

it('has every kind of offer in the main unit, with and without a price', async () => {
  const unitOffers = await offers();
  // Reduces each offer to its type and whether it has a price, then compares the set as a whole. A
  // new combination in the data has to be added to this list too.
  const kinds = new Set(unitOffers.map(({ type, price }) => `${type}${price ? '' : ' without price'}`));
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
  const general = unitOffers.filter(({ type }) => type === 'general');
  // Gives null for an offer without a discounted price, and otherwise its limit per client, cut
  // off at 2: no limit gives 0, a limit of 1 gives 1, and a limit of 5 gives 2. The data must
  // contain all four cases.
  expect(new Set(general.map((each) => each.discounted_price && Math.min(each.minimum_per_client ?? 0, 2)))).toEqual(
    new Set([null, 0, 1, 2]),
  );
});

// Each row has a title, the variables and the values of activatable that may occur. The last two
// rows differ on purpose: a campaign overrides the filter, while the offers related to it obey it.
it.each([
  ['only offers with activation', { activatable: true }, [true]],
  ['only offers without activation', { activatable: false }, [false]],
  ['both kinds of offers', {}, [false, true]],
  ['even offers with activation', { activatable: false, campaignId: 'campaign-3' }, [true]],
  ['only offers without activation', { activatable: false, relatedCampaignId: 'campaign-3' }, [false]],
])('returns %s for %j', async (_, variables, expected) => {
  const found = new Set((await offers(variables)).map(({ activatable }) => activatable));
  expect([...found].sort()).toEqual(expected);
});

// The third column is the prefix of the ids, which end in the number of offers they select, such
// as campaign-3.
it.each([
  ['offersScheduleId', 'relatedOffersScheduleId', 'schedule'],
  ['campaignId', 'relatedCampaignId', 'campaign'],
  ['omniCampaignId', 'relatedOmniCampaignId', 'omni'],
])('finds none, three and seven offers by %s, and other offers related to them', async (kind, relatedKind, name) => {
  for (const count of [0, 3, 7]) {
    // The filter would exclude offers that need activation, but a direct selection must return all
    // its members nevertheless.
    const members = idsOf(await offers({ [kind]: `${name}-${count}`, activatable: false }));
    const relatedOffers = idsOf(await offers({ [relatedKind]: `${name}-${count}`, activatable: false }));
    expect(members).toHaveLength(count);
    if (count === 3) expect(relatedOffers.length).toBeGreaterThanOrEqual(4);
    // Related offers are other offers, so none of the members may be among them.
    expect(relatedOffers.filter((id) => members.includes(id))).toEqual([]);
  }
  // An id that isn't known for this kind must find nothing, instead of being ignored and returning
  // every offer.
  expect(await offers({ [kind]: 'highlight-7' })).toEqual([]);
});

it('hides an offer made for one shopper from everybody else', async () => {
  // Only the shopper can see these offers. For a guest they are missing from the filtered list,
  // from the full list and from the details, where the answer is null and not an error.
  const own = await offers({ personalized: true }, sendAsAna);
  expect(own).toHaveLength(5);
  const id = own[0].id;
  expect((await sendAsAna(APP_SALE_DETAILS_QUERY, { appSaleId: id })).data.appSale.personalized).toBe(true);
  expect((await sendAsGuest(APP_SALE_DETAILS_QUERY, { appSaleId: id })).data.appSale).toBeNull();
  expect(await offers({ personalized: true })).toEqual([]);
  expect(idsOf(await offers())).not.toContain(id);
});

it('puts the flash offer that ends next first and those that have ended last', async () => {
  const ends = (await offers({ isFlash: true, sortBy: 'END_TIME_ASC' })).map(({ end_time }) => Date.parse(end_time));
  // Assumes that exactly one flash offer has ended. All the others must be running and in
  // ascending order.
  const running = ends.slice(0, -1);
  expect(running).toEqual([...running].sort((a, b) => a - b));
  expect(running[0]).toBeGreaterThan(Date.now());
  expect(ends.at(-1)).toBeLessThan(Date.now());
});

// The functions turn an offer into a number that must not decrease along the list. Discounts are
// negated because the biggest comes first, and offers without a price rank last.
it.each([
  ['SMALLER_PRICE', ({ price, discounted_price }: any) => discounted_price ?? price ?? Infinity],
  ['BIGGER_DISCOUNT', ({ discount_percentage }: any) => -(discount_percentage ?? 0)],
])('sorts by %s across all pages', async (sortBy, rank) => {
  // Six pages of ten have to cover all offers; with more than 60, the comparison with the record
  // count below would fail.
  const pages = await Promise.all([1, 2, 3, 4, 5, 6].map((page) => list({ page, pageSize: 10, sortBy })));
  const ranks = pages.flatMap(({ appSales }) => appSales.map(rank));
  expect(ranks).toHaveLength(pages[0].records);
  // Equal ranks are compared separately because Infinity minus Infinity is NaN.
  expect(ranks).toEqual([...ranks].sort((a, b) => (a === b ? 0 : a - b)));
});

it('finds offers by name without accents, and in every department and category of the filter', async () => {
  // The search text has spaces around it, capitals and no cedilla, and must still match.
  expect((await offers({ search: ' LINGUICA ' })).map(({ name }) => name)).toEqual(['Linguiça toscana']);
  const { clubDepartments } = (await sendAsGuest(GET_DEPARTMENTS_QUERY, { unit, personalized: false })).data;
  expect(clubDepartments.length).toBeGreaterThan(5);
  // Departments queried without filters count only offers without activation, so the search uses
  // the same condition. Every category that is listed must then lead to at least one offer.
  for (const { id: departmentId, categories } of clubDepartments)
    for (const { id: categoryId } of categories)
      expect(await offers({ departmentId, categoryId, activatable: false })).not.toEqual([]);
});

it('activates an offer for the current shopper only, unless it is refused', async () => {
  const activate = async (id: string, send = sendAsAna) =>
    (await send(ACTIVATE_SALE_MUTATION, { id })).data.activateSale;
  const activated = async (id: string, send: Send) =>
    (await send(APP_SALE_DETAILS_QUERY, { appSaleId: id })).data.appSale.activated;
  // Skips offers that are already activated, since activating one of those would prove nothing.
  const [offer] = (await offers({ activatable: true }, sendAsAna)).filter((each) => !each.activated);
  expect(await activate(offer.id)).toBe(true);
  expect([await activated(offer.id, sendAsAna), await activated(offer.id, sendAsGuest)]).toEqual([true, false]);

  // Both refusals are answered with false. A guest, in contrast, gets an error.
  const [refused] = await offers({ search: 'manteiga' });
  const [plain] = await offers({ activatable: false });
  expect([await activate(refused.id), await activate(plain.id)]).toEqual([false, false]);
  expect((await sendAsGuest(ACTIVATE_SALE_MUTATION, { id: offer.id })).errors).toHaveLength(1);
});

it('can end the offers of one unit', async () => {
  // The first call ends only the offers without activation, and the second one ends the rest. The
  // other unit must keep its offers.
  sandbox.do({ action: 'endOffers', unit, activatable: false });
  expect(new Set((await offers()).map(({ activatable }) => activatable))).toEqual(new Set([true]));
  sandbox.do({ action: 'endOffers', unit });
  expect(await offers()).toEqual([]);
  expect(await offers({ unit: '0042' })).not.toEqual([]);
});

describe('favourites', () => {
  // Page 0 asks for paging by cursor instead of by page number.
  const favorites = (variables: object = {}) =>
    list({ page: 0, pageSize: 6, favorited: true, sortBy: 'FAVORITED_DATE_ASC', ...variables }, sendAsAna);
  const setFavorite = async (favorite: boolean, { sku, group_id: groupId }: any) =>
    (await sendAsAna(UPDATE_FAVORITE_STATUS_MUTATION, { favorite, sku, groupId })).data.updateProductFavoriteStatus;

  it('belong to the product: all of its offers are marked, and no other', async () => {
    // Two offers share this product, so unmarking it through the first must change both.
    const coffee = await offers({ search: 'cafe soluvel campo' }, sendAsAna);
    expect(coffee.map(({ favorited }) => favorited)).toEqual([true, true]);
    expect(await setFavorite(false, coffee[0])).toEqual({ favorited: false, success: true });
    expect((await offers({ search: 'cafe soluvel campo' }, sendAsAna)).map(({ favorited }) => favorited)).toEqual([
      false,
      false,
    ]);
    // A combo has no product of its own to mark, so the request is refused.
    const [combo] = await offers({ types: ['combo'] });
    expect((await setFavorite(true, combo)).success).toBe(false);
  });

  it('are paginated by cursor without a gap if one is removed meanwhile, newest last', async () => {
    const first = await favorites();
    // With 8 favourites, 7 remain after this. Skipping the first 6 of them would return only one
    // more and miss one; the cursor returns both that are left, so the two pages add up to the
    // original 8.
    await setFavorite(false, first.appSales[0]);
    const second = await favorites({ cursor: first.nextCursor });
    expect(second.nextCursor).toBeNull();
    expect(idsOf([...first.appSales, ...second.appSales])).toHaveLength(first.records);

    // Needs an offer with a sku that isn't marked yet, so that marking it makes it the newest
    // favourite.
    const [fresh] = (await offers({}, sendAsAna)).filter(({ favorited, sku }) => !favorited && sku);
    await setFavorite(true, fresh);
    expect((await favorites({ sortBy: 'FAVORITED_DATE_DESC' })).appSales[0].id).toBe(fresh.id);
    // A guest has no favourites, so this filter finds nothing.
    expect((await list({ favorited: true })).records).toBe(0);
  });
});
