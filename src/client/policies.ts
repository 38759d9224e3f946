import type { FieldFunctionOptions, FieldPolicy, Reference, TypePolicies } from '@apollo/client';
import { equal } from '@wry/equality';
import { now } from './links/ageLink';
import { pendingValue } from './pending';

type Page = Record<string, any>;
type Arguments = Record<string, unknown> | null;

/** Absent, null and empty arguments mean the same, so that an unfiltered list is found again by its name alone. */
const keyWithout =
  (...ignored: string[]) =>
  (args: Arguments) => {
    const given = Object.entries(args ?? {}).filter(
      ([name, value]) => !ignored.includes(name) && value != null && value !== '',
    );
    return given.length ? JSON.stringify(Object.fromEntries(given.sort(([a], [b]) => (a < b ? -1 : 1)))) : '';
  };

/** A late page must not land behind a list that was started over meanwhile. */
function follows(old: Page, incoming: Page, args: Record<string, any>, list: string): boolean {
  if (args.cursor) return args.cursor === old.nextCursor;
  const page = incoming.page ?? args.page;
  if (typeof old.page === 'number') return page === old.page + 1;
  // Where the answers name no page. An edit of the cache rewrites the list as its first page: then its length tells.
  return page === old.askedPage + 1 || page === Math.ceil((old[list]?.length ?? 0) / args.pageSize) + 1;
}

function grow(list: string, isFirst: (incoming: Page, args: Record<string, any>) => boolean) {
  return (old: Page | undefined, incoming: Page | null, options: FieldFunctionOptions) => {
    const args: Record<string, any> = options.args ?? {};
    if (isFirst(incoming ?? {}, args)) return incoming && { ...incoming, askedPage: args.page };
    if (!incoming || (old && !follows(old, incoming, args, list))) return old ?? incoming;
    return { ...incoming, askedPage: args.page, [list]: [...(old?.[list] ?? []), ...(incoming[list] ?? [])] };
  };
}

/** For lists whose first page is known by the page that was asked. */
const pagedByArgument = (list: string): FieldPolicy => ({
  keyArgs: keyWithout('page', 'pageSize', 'cursor'),
  merge: grow(list, (_, { page, cursor }) => page === 1 || (page === 0 && !cursor)),
});

/** For lists whose first page is known by the page that the answer names. */
const pagedByAnswer = (list: string, keyArgs = keyWithout('page', 'pageSize')): FieldPolicy => ({
  keyArgs,
  merge: grow(list, (incoming, { page }) => incoming.page === 1 || page === 1),
});

/** Where nothing is held either, null says so: a field without a value counts as never answered. */
const keepWhenMissing = <T>(old: T, incoming: T) => incoming ?? old ?? null;

/** The back end may hold a line whose product is gone: nothing could show it. */
const cartLines: FieldPolicy = {
  merge: (old, incoming, { readField }) =>
    keepWhenMissing(
      old,
      incoming?.filter((line: Reference) => readField('product', line) !== null),
    ),
};

/** The record of a cached list, of an answer without filters, whose field has this value. */
const find = (list: string, field: string, argument: string): FieldPolicy => ({
  read: (_, { args, readField }: FieldFunctionOptions) =>
    readField<Reference[]>(list)?.find((record) => readField(field, record) === args?.[argument]) ?? null,
});

/** For what the shopper changes: an answer that was asked for earlier doesn't undo it, nor a newer answer. */
const newest: FieldPolicy = {
  merge(_, incoming, { existingData, extensions, storage }) {
    // What the app itself writes is a change of this moment, unless it's a copy of what stands.
    const isCopy = !extensions?.askedAt && equal(existingData, incoming);
    const moment = isCopy ? 0 : ((extensions?.askedAt as number | undefined) ?? now());
    if (existingData !== undefined && moment < storage.moment) return existingData;
    storage.moment = moment;
    return incoming;
  },
};

const each = (policy: FieldPolicy, ...names: string[]) => Object.fromEntries(names.map((name) => [name, policy]));

/** What the shopper does to an offer shows before the back end has heard of it. */
const shown = <T>(value: T, { fieldName, readField }: FieldFunctionOptions): T =>
  (pendingValue(readField<string>('id')!, fieldName) as T | undefined) ?? value;

const mark: FieldPolicy = { ...newest, read: shown };

/** Read here, so that every offer redraws at login and logout. */
const ownMark: FieldPolicy = {
  ...newest,
  read: (isMarked, options) =>
    Boolean(options.readField('token', options.toReference('ROOT_QUERY'))) && Boolean(shown(isMarked, options)),
};

const offerMarks = { activated: ownMark, activated_at: mark, favorited: ownMark };

export const typePolicies: TypePolicies = {
  Query: {
    fields: {
      ecommerceProducts: pagedByArgument('products'),
      appSales: pagedByArgument('appSales'),
      orders: pagedByArgument('results'),
      shoppingListItems: pagedByArgument('items'),
      getPointsHistory: pagedByArgument('items'),
      // The first coupon is asked alone, with its own page size: it's no page of the list.
      walletBenefits: pagedByAnswer('items', keyWithout('page')),
      cashbackHistory: pagedByAnswer('items'),
      cashbackExpirations: pagedByAnswer('items'),
      economizometerPurchases: pagedByAnswer('purchases'),
      economizometerItems: pagedByAnswer('items'),
      raffleProducts: pagedByAnswer('items'),
      raffleProductGroups: pagedByAnswer('items'),
      raffleProductGroupProducts: pagedByAnswer('items'),

      stores: { keyArgs: keyWithout(), merge: keepWhenMissing },
      units: { keyArgs: keyWithout() },
      configuration: { keyArgs: keyWithout() },
      pushMessages: { keyArgs: false, merge: keepWhenMissing },
      shoppingLists: { merge: false },
      clubShoppingLists: { merge: false },
      // Without an identity, and several documents select different fields: a smaller answer keeps the others.
      benefitInWallet: { merge: true },
      ecommerceProduct: { merge: true },
      economizometer: { merge: true },
      getUserCashback: { merge: true },

      readUnitById: find('units', '_id', 'unitId'),
      readEcommerceStoreById: find('stores', 'id', 'storeId'),
      readCartItemByProductId: {
        read(_, { args, readField }) {
          const cart = readField<Reference>({ fieldName: 'cart', args: { storeId: args?.storeId } });
          const lines = cart && readField<Reference[]>('cartItems', cart);
          const isOfProduct = (line: Reference) =>
            readField('id', readField<Reference>('product', line)) === args?.productId;
          return lines?.find(isOfProduct) ?? null;
        },
      },
    },
  },

  Cart: {
    keyFields: ['storeId', 'consumerId'],
    fields: { cartItems: cartLines, changedCartItems: { merge: keepWhenMissing } },
  },
  // There is one company, and several documents ask for parts of it.
  Company: { keyFields: [] },
  Consumer: { fields: { addresses: newest } },
  ConsumerAddress: {
    fields: each(
      newest,
      ...['postalCode', 'street', 'neighborhood', 'number', 'complement', 'type', 'city', 'coordinates', 'main'],
    ),
  },
  ConsumerState: { keyFields: ['federativeUnit'] },
  // The active voucher has the `_id` of the one on offer, and dates of its own.
  PointsVoucher: { keyFields: false },
  EconomizometerPurchase: { keyFields: ['purchase_id'] },

  Order: {
    fields: {
      onlinePayment: {
        merge: (_, payment) => payment && { ...payment, cardNumber: payment.cardNumber?.slice(-4) ?? null },
      },
    },
  },
  // The history selects less of its product than the details.
  OrderItem: { fields: { product: { merge: true } } },

  // Pages have no identity: a newer flyer brings all of its own.
  CurrentFlyer: { fields: { flyerPage: { merge: false } } },

  // A list's entries have no identity: a shorter answer replaces them.
  ShoppingList: { fields: { items: { merge: false } } },
  ClubShoppingList: { fields: { items: { merge: false } } },

  // Two records of one offer.
  AppSale: { fields: offerMarks },
  AppSaleDetails: { fields: offerMarks },
};
