/** @jest-environment node */
import { print } from 'graphql';
import {
  ADD_COMBO_TO_CART_MUTATION,
  COMBO_QUERY,
  ECOMMERCE_BANNERS_QUERY,
  ECOMMERCE_PRODUCT_CAROUSELS_QUERY,
  HOME_NOTIFICATIONS_QUERY,
  PRODUCT_DETAILS_QUERY,
  PRODUCTS_LIST_QUERY,
} from '@/api';
import { logIn, sandboxClient } from '../client';
import { landingPageId } from '../data/departments';
import { barcodeOf } from '../data/productRecord';
import { productIds } from '../data/products';
import { createSandbox } from '../sandbox';
import { initialState } from '../state';

/**
 * The tests share this sandbox, so one that fills a cart has to reset it first.
 */
const sandbox = createSandbox();
const send = sandboxClient(sandbox);

/**
 * The page size is meant to fit all matches on one page; tests of paging override it, as their
 * variables are spread last. Checking the errors here makes a failed query show its cause.
 */
const list = async (variables: object) => {
  const { data, errors } = await send(print(PRODUCTS_LIST_QUERY), {
    page: 1,
    pageSize: 500,
    storeId: '9101',
    ...variables,
  });
  expect(errors).toBeUndefined();
  return data.ecommerceProducts;
};
const details = async (id: string) =>
  (await send(print(PRODUCT_DETAILS_QUERY), { ecommerceProductId: id, records: 4 })).data.ecommerceProduct;

const namesOf = (products: { name: string }[]) => products.map(({ name }) => name);

describe('products list', () => {
  // Each row gives a title, the query's variables and the expected names in order. Strings must
  // match exactly, and patterns cover names of which only a part matters.
  it.each([
    ['a word without its accent', { search: 'MACA verde' }, ['Maçã verde', 'Maçã verde Sítio Pitangal']],
    ['a plural', { search: 'bananas prata' }, ['Banana-prata']],
    ['words in any order, but not inside longer words', { search: 'uva suco' }, [/^Suco de uva/, /^Kit suco de uva/]],
    ['the barcode of one product', { search: barcodeOf(productIds.weighed) }, ['Banana-prata']],
    ['a barcode that two products share', { search: barcodeOf(productIds.twin) }, [/^Suco de uva/, /^Kit suco de uva/]],
    ['an unknown barcode', { search: '2999999999999' }, []],
    [
      'brand and highest price',
      { search: 'arroz', brandIds: ['campo-sereno'], price: { maximumPrice: 7.49 } },
      [/1 kg/],
    ],
    ['a sub-department and a lowest price', { departmentId: '201', price: { minimumPrice: 89.9 } }, ['Picanha bovina']],
    ['an unknown landing page', { departmentId: landingPageId, slugPage: 'nothing' }, []],
  ])('finds by %s', async (_, variables, expected) => {
    const { products, records } = await list(variables);
    expect(namesOf(products)).toEqual(
      expected.map((name) => (typeof name === 'string' ? name : expect.stringMatching(name))),
    );
    // `records` counts all matches, which equals the length of the list only because they fit on
    // one page.
    expect(records).toBe(expected.length);
  });

  it('returns every match on exactly one page, and the totals of all matches on each page', async () => {
    const whole = await list({ departmentId: '100' });
    // Three pages of 20 have to cover the department, so this needs more pages once it has over 60
    // products.
    const pages = await Promise.all([1, 2, 3].map((page) => list({ departmentId: '100', page, pageSize: 20 })));
    expect(pages.map(({ page }) => page)).toEqual([1, 2, 3]);
    // Comparing the joined pages with the whole list reveals gaps, repeated products and a
    // different order at once.
    expect(pages.flatMap(({ products }) => products)).toEqual(whole.products);
    for (const { records, meta } of pages)
      expect({ records, meta }).toEqual({ records: whole.products.length, meta: whole.meta });
    // A page after the last one is empty rather than an error.
    expect((await list({ departmentId: '100', page: 4, pageSize: 20 })).products).toEqual([]);
  });

  it('sorts by the price on the label, and alphabetically', async () => {
    // The label shows the discounted price if there is one, so sorting has to go by that.
    const prices = ({ products }: any) => products.map((each: any) => each.priceWithDiscount ?? each.price);
    const [ascending, descending] = [await list({ sortBy: 'LOWER_PRICE' }), await list({ sortBy: 'HIGHER_PRICE' })];
    // Sorts a copy, since sort and reverse work in place and would alter the list under test.
    expect(prices(ascending)).toEqual([...prices(ascending)].sort((a, b) => a - b));
    // Compares only prices, so products with equal prices may come in any order.
    expect(prices(descending)).toEqual([...prices(ascending)].reverse());
    expect([prices(ascending)[0], prices(ascending).at(-1)]).toEqual([
      ascending.meta.price.minimumPrice,
      ascending.meta.price.maximumPrice,
    ]);

    // By character code, "ç" comes after "n", so this order holds only if the sorting treats it as
    // a kind of "c".
    const fruit = namesOf((await list({ departmentId: '101', sortBy: 'ALPHABETICAL_ASC' })).products);
    expect(fruit.indexOf('Maçã verde')).toBeLessThan(fruit.indexOf('Manga palmer'));
  });
});

it('returns prices in reais, initial and incremental weights, and similar products', async () => {
  // Other fields are ignored, but an array must match in length, so there are exactly two
  // wholesale prices.
  expect(await details(productIds.wholesale)).toMatchObject({
    price: 5.49,
    initialWeight: null,
    wholesale: [
      { minimunQuantity: 6, price: 4.99 },
      { minimunQuantity: 12, price: 4.69 },
    ],
  });
  expect(await details(productIds.weighedClub)).toMatchObject({
    initialWeight: 0.3,
    incrementalWeight: 0.15,
    unitOfMeasurement: { abbreviation: 'KG' },
    clubSale: { price: 89.9, priceWithDiscount: 74.9, minimunQuantity: 0, maximunQuantity: 3 },
  });
  const { similarProducts } = await details(productIds.plain);
  expect(similarProducts).toHaveLength(4);
  // The product itself must not be among its similar ones.
  expect(similarProducts).not.toContainEqual(expect.objectContaining({ id: productIds.plain }));
  expect(await details('nothing')).toBeNull();
});

// Each row gives a combo and its number of items. The combo's own price must equal the total of a
// cart that holds nothing else.
it.each([
  ['combo-1', 5],
  ['combo-2', 4],
  ['combo-3', 4],
])('gives %s the price that the cart calculates', async (comboId, items) => {
  const { combo } = (await send(print(COMBO_QUERY), { comboId, storeId: '9101' })).data;
  expect(combo.comboItems).toHaveLength(items);

  // Without this, the cart would still hold the previous row's combo and the total would be too
  // high.
  sandbox.reset();
  const shopper = await logIn(sandbox, 'bruno@example.com');
  await shopper.send(print(ADD_COMBO_TO_CART_MUTATION), { addComboToCartId: comboId, storeId: '9101' });
  const { cart } = (await shopper.send('query { cart(storeId: "9101") { cartTotalValue } }')).data;
  expect(cart.cartTotalValue).toBe(combo.aggregatePrice);
});

it('advertises only what exists', async () => {
  const { banners } = (await send(print(ECOMMERCE_BANNERS_QUERY), { storeId: '101' })).data.store;
  const { carousels } = (await send(print(ECOMMERCE_PRODUCT_CAROUSELS_QUERY), { storeId: '101' })).data.store;
  const { homeNotifications } = (await send(print(HOME_NOTIFICATIONS_QUERY), { type: 'POPUP', storeId: '9104' })).data;
  // Entries without an action contribute nothing.
  const actions = [...banners, ...carousels, ...homeNotifications].flatMap(({ action }) => action ?? []);
  // Makes sure that the checks below see all 13 kinds of action; a new kind in the data changes
  // this number.
  expect(new Set(actions.map(({ __typename }) => __typename)).size).toBe(13);

  // Takes out the fields that aren't query variables under these names, so the rest can be passed
  // on as it is. The slug and prices are handed over separately where needed.
  for (const { __typename, slug, minimumPrice, maximumPrice, ...action } of actions) {
    // The slug must be the product's own, beyond the product merely existing.
    if (action.productId) expect(await details(action.productId)).toMatchObject({ slug });
    if (action.comboId)
      expect((await send(print(COMBO_QUERY), { ...action, storeId: '9101' })).data.combo.comboItems).not.toEqual([]);
    // A link to a department or search has to find at least one product, with the action's price
    // limits applied.
    if (action.departmentId || action.search)
      expect(await list({ ...action, slugPage: slug, price: { minimumPrice, maximumPrice } })).not.toMatchObject({
        records: 0,
      });
  }
  const { flyers, offerSelections } = initialState({});
  const clubIds = [...flyers.map(({ _id }) => _id), ...offerSelections.map(({ id }) => id)];
  const clubFields = ['flyerId', 'offersScheduleId', 'campaignId', 'omniCampaignId'];
  // Collects whichever of these IDs an action has. The check below is one-way: each of them must
  // exist, but not all that exist need advertising.
  const advertised = actions.flatMap((action) => clubFields.flatMap((field) => action[field] ?? []));
  expect(clubIds).toEqual(expect.arrayContaining(advertised));

  // Products and combos count together, and each carousel needs at least four.
  for (const { products, comboItems } of carousels) expect([...products, ...comboItems].length).toBeGreaterThan(3);
});

it('has a picture at every URL', async () => {
  const { products } = await list({});
  // The set avoids fetching a shared picture twice, and products without one are skipped.
  const urls = new Set<string>(products.flatMap(({ image }: { image: string | null }) => image ?? []));
  // Comparing the URL along with the status makes a failure name the missing picture.
  for (const url of urls) expect([url, (await sandbox.fetch(url)).status]).toEqual([url, 200]);
});

it('generates as many products as requested', async () => {
  // Uses a sandbox of its own, so the other tests keep the usual catalogue.
  const large = createSandbox({ products: 5000 });
  const query = 'query { ecommerceProducts(page: 1, pageSize: 5000, storeId: "") { records products { id slug } } }';
  const { records, products } = (await sandboxClient(large)(query)).data.ecommerceProducts;
  expect(records).toBe(5000);
  // A set drops duplicates, so a size of 5000 proves that the generated IDs, and below the slugs,
  // are all different.
  expect(new Set(products.map(({ id }: { id: string }) => id)).size).toBe(5000);
  expect(new Set(products.map(({ slug }: { slug: string }) => slug)).size).toBe(5000);
});
