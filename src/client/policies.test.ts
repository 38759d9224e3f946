/*
 * Feeds invented responses into the app's shared cache and reads them back, so that the key, merge
 * and read functions of the type policies run without a network. Within a case the order of the
 * writes is the scenario, since a later write meets what the earlier ones left. The cache is
 * emptied before each test because cases reuse ids such as 'a' and 'o', and a leftover list would
 * change the result of the next merge.
 */
import {
  APP_SALE_DETAILS_QUERY,
  APP_SALES_QUERY,
  CART_QUERY,
  COMPANY_CONTACTS_QUERY,
  COMPANY_QUERY,
  FIRST_WALLET_BENEFIT_QUERY,
  GET_ALL_STORES_QUERY,
  GET_USER_CASHBACK_HOME_QUERY,
  GET_USER_CASHBACK_QUERY,
  ORDERS_QUERY,
  ORDER_DETAILS_QUERY,
  PRODUCTS_LIST_QUERY,
  SHOPPING_LIST_DETAILS_QUERY,
  WALLET_BENEFITS_QUERY,
} from '@/api';
import { gql } from '@/client/gql';
import { cache } from './cache';
import type { Operation } from './operations';
import { writeTokens } from './tokens';

beforeEach(async () => {
  await cache.reset();
  // These records only have the fields that a case is about, and the cache warns about every missing one.
  jest.spyOn(console, 'error').mockImplementation(() => {});
});
afterEach(() => jest.restoreAllMocks());

const write = (query: Operation<any, any>, variables: object, data: object) =>
  cache.writeQuery({ query, variables, data });
/**
 * Partial data has to be allowed: the written records lack many fields that the documents select,
 * and a strict read would treat such a result as incomplete.
 */
const read = (query: Operation<any, any>, variables: object) =>
  cache.read<any>({ query, variables, optimistic: false, returnPartialData: true, rootId: 'ROOT_QUERY' });

describe.each([
  ['products', PRODUCTS_LIST_QUERY, 'ecommerceProducts', 'products', 'EcommerceProduct', { storeId: 's' }],
  ['offers', APP_SALES_QUERY, 'appSales', 'appSales', 'AppSale', {}],
  ['orders', ORDERS_QUERY, 'orders', 'results', 'Order', {}],
  ['coupons', WALLET_BENEFITS_QUERY, 'walletBenefits', 'items', 'WalletBenefit', {}],
])('a list of %s', (_, query, field, list, type, filter) => {
  // Each letter of `ids` becomes a record of its own, so 'ab' is a page with the records a and b,
  // and `cachedIds` joins the cached list back into such a string.
  const receive = (page: number, ids: string, overrides = {}) =>
    write(
      query,
      { ...filter, page, pageSize: 2, ...overrides },
      { [field]: { page, records: 9, [list]: [...ids].map((id) => ({ __typename: type, id })) } },
    );
  const cachedIds = (overrides = {}) =>
    read(query, { ...filter, page: 1, pageSize: 2, ...overrides })
      [field]?.[list].map(({ id }: { id: string }) => id)
      .join('');

  test('grows page by page, starts over with page 1 and drops a page that comes too late', () => {
    receive(1, 'ab');
    receive(2, 'cd');
    expect(cachedIds()).toBe('abcd');
    // Page 1 replaces abcd and sets the stored page number back from 2 to 1. Page 3 isn't 1 + 1,
    // so it's dropped; page 2 is, so its z is appended to xy.
    receive(1, 'xy');
    receive(3, 'ef');
    expect(cachedIds()).toBe('xy');
    receive(2, 'z');
    expect(cachedIds()).toBe('xyz');
    // Page 3 would follow the stored page 2, but a null response has nothing to append, so the
    // merge returns the existing list instead of wiping it.
    write(query, { ...filter, page: 3, pageSize: 2 }, { [field]: null });
    expect(cachedIds()).toBe('xyz');
  });
});

test.each([
  [
    'products',
    PRODUCTS_LIST_QUERY,
    'ecommerceProducts',
    'products',
    'EcommerceProduct',
    { storeId: 's', search: 'leite' },
    { departmentId: '7' },
  ],
  ['offers', APP_SALES_QUERY, 'appSales', 'appSales', 'AppSale', { unit: 'u' }, { omniCampaignId: '7' }],
])(
  'lists of %s are cached by filter; absent and empty filters are equivalent',
  (_, query, field, list, __typename, filter, overrides) => {
    const receive = (variables: object, id: string) =>
      write(query, { page: 1, pageSize: 9, ...variables }, { [field]: { page: 1, [list]: [{ __typename, id }] } });
    receive(filter, 'all');
    // Both writes are a page 1, which starts a list over. If the extra filter weren't part of the
    // storage key, 'some' would replace 'all' here.
    receive({ ...filter, ...overrides }, 'some');
    // Null and '' are left out of the storage key and `pageSize` is ignored by it, so each variant
    // leads to the list stored for `filter` alone.
    for (const same of [{}, { sortBy: null }, { categoryId: '' }, { pageSize: 3 }]) {
      expect(read(query, { page: 1, pageSize: 9, ...filter, ...same })[field][list]).toMatchObject([{ id: 'all' }]);
    }
  },
);

test('a list of offers that is paginated by cursor only grows by the page that follows', () => {
  const receive = (cursor: string | undefined, nextCursor: string, id: string) =>
    write(
      APP_SALES_QUERY,
      { page: 0, pageSize: 1, cursor },
      { appSales: { page: 0, nextCursor, appSales: [{ __typename: 'AppSale', id }] } },
    );
  const cachedIds = () => read(APP_SALES_QUERY, { page: 0, pageSize: 1 }).appSales.appSales.map(({ id }: any) => id);
  receive(undefined, 'c1', 'a');
  // The stored `nextCursor` is c1, so this page is appended and the cursor moves on to c2. The
  // repeated response still asks for c1, no longer matches and is dropped, which keeps b from
  // appearing twice.
  receive('c1', 'c2', 'b');
  receive('c1', 'c2', 'b');
  expect(cachedIds()).toEqual(['a', 'b']);
  receive(undefined, 'c1', 'x');
  // The restarted list expects c1 again, so a page requested with c2 belongs to the old list and
  // must not end up behind x.
  receive('c2', 'c3', 'c');
  expect(cachedIds()).toEqual(['x']);
});

test('the items of a shopping list are merged by the requested page, because responses do not name theirs', () => {
  const receive = (page: number, ...ids: string[]) =>
    write(
      SHOPPING_LIST_DETAILS_QUERY,
      { shoppingListItemsId: 'l', storeId: 's', page, pageSize: 2 },
      { shoppingListItems: { records: 9, items: ids.map((modelId) => ({ modelId })) } },
    );
  receive(1, 'a', 'b');
  // The merge stores the requested page number with the list. After page 1 that number is 1, so
  // page 3 is dropped here; once page 2 has arrived, the same page is accepted.
  receive(3, 'e', 'f');
  receive(2, 'c', 'd');
  receive(3, 'e');
  const { shoppingListItems } = read(SHOPPING_LIST_DETAILS_QUERY, {
    shoppingListItemsId: 'l',
    storeId: 's',
    page: 1,
    pageSize: 2,
  });
  expect(shoppingListItems.items.map(({ modelId }: any) => modelId)).toEqual(['a', 'b', 'c', 'd', 'e']);
});

test('a query for the first coupon alone does not affect the coupon list', () => {
  write(
    WALLET_BENEFITS_QUERY,
    { page: 1, pageSize: 10 },
    { walletBenefits: { page: 1, records: 2, items: [{ id: 'a' }, { id: 'b' }] } },
  );
  // This is a page 1 too, so under a shared key it would cut the list down to one coupon. The page
  // size is part of the key for this field, which keeps the two results apart.
  write(FIRST_WALLET_BENEFIT_QUERY, {}, { walletBenefits: { page: 1, records: 2, items: [{ id: 'a' }] } });
  expect(read(WALLET_BENEFITS_QUERY, { page: 1, pageSize: 10 }).walletBenefits.items).toHaveLength(2);
});

describe('a response with fewer fields keeps the other ones', () => {
  // The two cases rely on different rules: the cashback has no id, so its field merges the old and
  // new objects, while every company response lands in one normalized record because its type has
  // an empty key.
  test.each([
    [
      'of the cashback',
      GET_USER_CASHBACK_QUERY,
      { getUserCashback: { __typename: 'Balance', activated_amount: 1, is_locked: true } },
      GET_USER_CASHBACK_HOME_QUERY,
      { getUserCashback: { __typename: 'Balance', activated_amount: 2 } },
      { getUserCashback: { activated_amount: 2, is_locked: true } },
    ],
    [
      'of the company',
      COMPANY_QUERY,
      { company: { __typename: 'Company', domain: 'd', contactEmail: '1' } },
      COMPANY_CONTACTS_QUERY,
      { company: { __typename: 'Company', contactEmail: '2' } },
      { company: { domain: 'd', contactEmail: '2' } },
    ],
  ])('%s', (_, larger, before, smaller, after, expected) => {
    write(larger, {}, before);
    write(smaller, {}, after);
    expect(read(larger, {})).toMatchObject(expected);
  });

  test("of an order line's product", () => {
    const line = (product: object) => ({
      __typename: 'OrderItem',
      id: 'i',
      product: { __typename: 'EcommerceProduct', ...product },
    });
    const unitOfMeasurement = { __typename: 'UnitOfMeasurement', name: 'Quilo', abbreviation: 'kg' };
    write(
      ORDER_DETAILS_QUERY,
      { orderId: 'o' },
      { order: { __typename: 'Order', id: 'o', orderItems: [line({ id: 'p', slug: 'arroz', unitOfMeasurement })] } },
    );
    // The order and its line have the same ids as before, but this product comes without one. It
    // has to be merged into the record of p; replacing the line's reference would lose the `id`
    // and `slug` that the details need.
    write(
      ORDERS_QUERY,
      { page: 1, pageSize: 5 },
      { orders: { page: 1, results: [{ __typename: 'Order', id: 'o', orderItems: [line({ unitOfMeasurement })] }] } },
    );
    expect(read(ORDER_DETAILS_QUERY, { orderId: 'o' }).order.orderItems[0].product).toMatchObject({
      id: 'p',
      slug: 'arroz',
    });
  });
});

describe('a cart', () => {
  const receive = (cartItems: object[] | null) =>
    write(CART_QUERY, { storeId: 's' }, { cart: { __typename: 'Cart', storeId: 's', consumerId: 'c', cartItems } });
  const line = { __typename: 'CartItem', id: 'i', quantity: 2, product: { __typename: 'EcommerceProduct', id: 'p' } };
  const READ_LINE = gql`
    query ($productId: String!, $storeId: String!) {
      readCartItemByProductId(productId: $productId, storeId: $storeId) @client {
        quantity
      }
    }
  `;
  const lineOf = (productId: string, storeId: string) =>
    read(READ_LINE, { productId, storeId }).readCartItemByProductId;

  test('keeps its lines if a response has null, and is emptied by an empty list', () => {
    receive([line]);
    // Only null and undefined fall back to the existing lines. An empty list is a real value and
    // replaces them.
    receive(null);
    expect(read(CART_QUERY, { storeId: 's' }).cart.cartItems).toHaveLength(1);
    receive([]);
    expect(read(CART_QUERY, { storeId: 's' }).cart.cartItems).toEqual([]);
  });

  test('finds the line of a product', () => {
    // Without a cart the read function returns null, not undefined, which the cache would treat as
    // a missing field.
    expect(lineOf('p', 's')).toBeNull();
    receive([line]);
    expect(lineOf('p', 's')).toMatchObject({ quantity: 2 });
    expect(lineOf('other', 's')).toBeNull();
    // The cart is looked up by the `storeId` argument, so a line in the cart of store s is not
    // found through another store.
    expect(lineOf('p', 'other')).toBeNull();
  });
});

test('a store is found by its id, but only in the unfiltered list', () => {
  const READ_STORE = gql`
    query ($storeId: String!) {
      readEcommerceStoreById(storeId: $storeId) @client {
        id
      }
    }
  `;
  const stores = (id: string) => ({ stores: [{ __typename: 'Store', id }] });
  const find = (storeId: string) => read(READ_STORE, { storeId }).readEcommerceStoreById;
  expect(find('all')).toBeNull();
  write(GET_ALL_STORES_QUERY, {}, stores('all'));
  // The postal code gives this list a storage key of its own. The lookup reads the plain `stores`
  // field, so it neither finds 'near' nor loses 'all'.
  write(GET_ALL_STORES_QUERY, { postalCode: '13570120' }, stores('near'));
  expect(find('all')).toMatchObject({ id: 'all' });
  expect(find('near')).toBeNull();
});

const offer = { id: 'a', activated: true };
test.each([
  [
    'in a list',
    APP_SALES_QUERY,
    { page: 1, pageSize: 1 },
    { appSales: { page: 1, appSales: [{ __typename: 'AppSale', ...offer }] } },
    (result: any) => result.appSales.appSales[0],
  ],
  [
    'by itself',
    APP_SALE_DETAILS_QUERY,
    { appSaleId: 'a' },
    { appSale: { __typename: 'AppSaleDetails', ...offer } },
    (result: any) => result.appSale,
  ],
])('an offer %s counts as activated only while a shopper is logged in, and its watchers are notified', (...row) => {
  const [, query, variables, response, find] = row;
  const seen: boolean[] = [];
  // The record is stored with `activated: true` while there is no token. The first value seen is
  // false all the same, because the read function decides, not the stored value.
  write(query, variables, response);
  const stop = cache.watch<any>({
    query,
    variables,
    optimistic: true,
    returnPartialData: true,
    immediate: true,
    callback: ({ result }) => seen.push(find(result).activated),
  });
  // The offer isn't written again from here on. Its read function depends on the token, so
  // changing that alone has to reach the watcher, once for the login and once for the logout.
  writeTokens({ token: 'a' });
  writeTokens({ token: null });
  stop();
  expect(seen).toEqual([false, true, false]);
});

test('only the last four digits of a paid order’s card number are cached', () => {
  const onlinePayment = { __typename: 'Payment', cardNumber: '5555444433331111' };
  write(
    ORDERS_QUERY,
    { page: 1, pageSize: 5 },
    { orders: { page: 1, results: [{ __typename: 'Order', id: 'o', onlinePayment }] } },
  );
  // The quotes make this match a complete JSON string, so a longer value that merely ends in 1111
  // wouldn't pass. The next check searches the whole cache for more of the number.
  expect(JSON.stringify(cache.extract())).toContain('"1111"');
  expect(JSON.stringify(cache.extract())).not.toContain('33331111');
});
