import type { FieldFunctionOptions, FieldPolicy, Reference, TypePolicies } from '@apollo/client';
import { equal } from '@wry/equality';
import { logicalTime } from './links/requestOrderLink';
import { pendingValue } from './pending';

type Page = Record<string, any>;
type Arguments = Record<string, unknown> | null;

/**
 * Absent, null and empty arguments are equivalent, so an unfiltered list is always stored under its plain name. Lists
 * with the same arguments are kept apart by the variable `listKey`, which isn't sent because no document declares it.
 */
const keyWithout =
  (...ignored: string[]) =>
  (args: Arguments, { variables }: Pick<FieldFunctionOptions, 'variables'>) => {
    const relevantArgs = Object.entries({ ...args, listKey: variables?.listKey }).filter(
      ([name, value]) => !ignored.includes(name) && value != null && value !== '',
    );
    return relevantArgs.length
      ? JSON.stringify(Object.fromEntries(relevantArgs.sort(([a], [b]) => (a < b ? -1 : 1))))
      : '';
  };

/** A late page must not be appended to a list that has been started over meanwhile. */
const follows = (existing: Page, page: number, cursor?: string | null) =>
  cursor ? cursor === existing.nextCursor : page === existing.page + 1;

/** `pageOf` returns the number of the page that has arrived. */
function mergePages(list: string, pageOf: (incoming: Page | null, requestedPage: number) => number) {
  return (existing: Page | undefined, incoming: Page | null, { args }: FieldFunctionOptions) => {
    const { page: requestedPage, cursor } = args as { page: number; cursor?: string | null };
    const page = pageOf(incoming, requestedPage);
    const isFirst = page === 1 || requestedPage === 1 || (page === 0 && !cursor);
    if (isFirst) return incoming && { ...incoming, page };
    if (!incoming || (existing && !follows(existing, page, cursor))) return existing ?? incoming;
    return { ...incoming, page, [list]: [...(existing?.[list] ?? []), ...(incoming[list] ?? [])] };
  };
}

/** For lists whose responses may count their pages from 0, or don't name them. */
const pagedByArgument = (list: string): FieldPolicy => ({
  keyArgs: keyWithout('page', 'pageSize', 'cursor'),
  merge: mergePages(list, (_, requestedPage) => requestedPage),
});

const pagedByResponse = (list: string, keyArgs = keyWithout('page', 'pageSize')): FieldPolicy => ({
  keyArgs,
  merge: mergePages(list, (incoming, requestedPage) => incoming?.page ?? requestedPage),
});

/** Falls back to null if there's no old value either: a missing field would count as never fetched. */
const keepWhenMissing = <T>(existing: T, incoming: T) => incoming ?? existing ?? null;

/** Finds the record with this field value in a cached, unfiltered list. */
const findInList = (list: string, field: string, argument: string): FieldPolicy => ({
  read: (_, { args, readField }: FieldFunctionOptions) =>
    readField<Reference[]>(list)?.find((record) => readField(field, record) === args?.[argument]) ?? null,
});

/** For what the shopper changes: the response to an earlier request undoes neither the change nor a newer response. */
const newest: FieldPolicy = {
  merge(_, incoming, { existingData, extensions, storage }) {
    // The app's own write counts as a change made now, unless it only repeats what's cached.
    const isCopy = !extensions?.requestedAt && equal(existingData, incoming);
    const time = isCopy ? 0 : ((extensions?.requestedAt as number | undefined) ?? logicalTime());
    if (existingData !== undefined && time < storage.time) return existingData;
    storage.time = time;
    return incoming;
  },
};

const each = (policy: FieldPolicy, ...names: string[]) => Object.fromEntries(names.map((name) => [name, policy]));

/** Returns what the shopper did to an offer even before the back end has confirmed it. */
const withPending = <T>(value: T, { fieldName, readField }: FieldFunctionOptions): T =>
  (pendingValue(readField<string>('id')!, fieldName) as T | undefined) ?? value;

const offerField: FieldPolicy = { ...newest, read: withPending };

/** False for guests. It reads the token, so that every offer re-renders at login and logout. */
const personalOfferField: FieldPolicy = {
  ...newest,
  read: (value, options) =>
    Boolean(options.readField('token', options.toReference('ROOT_QUERY'))) && Boolean(withPending(value, options)),
};

const offerFields = { activated: personalOfferField, activated_at: offerField, favorited: personalOfferField };

export const typePolicies: TypePolicies = {
  Query: {
    fields: {
      ecommerceProducts: pagedByArgument('products'),
      appSales: pagedByArgument('appSales'),
      orders: pagedByArgument('results'),
      shoppingListItems: pagedByArgument('items'),
      getPointsHistory: pagedByArgument('items'),
      // The first coupon is queried alone, with a page size of its own: it isn't a page of the list.
      walletBenefits: pagedByResponse('items', keyWithout('page')),
      cashbackHistory: pagedByResponse('items'),
      cashbackExpirations: pagedByResponse('items'),
      economizometerPurchases: pagedByResponse('purchases'),
      economizometerItems: pagedByResponse('items'),
      raffleProducts: pagedByResponse('items'),
      raffleProductGroups: pagedByResponse('items'),
      raffleProductGroupProducts: pagedByResponse('items'),

      stores: { keyArgs: keyWithout(), merge: keepWhenMissing },
      units: { keyArgs: keyWithout() },
      configuration: { keyArgs: keyWithout() },
      pushMessages: { keyArgs: false, merge: keepWhenMissing },
      currentFlyer: { merge: false },
      shoppingLists: newest,
      clubShoppingLists: newest,
      points: newest,
      activeVoucher: newest,
      // Documents select different fields of these records, which have no identity: a smaller response keeps the
      // others.
      benefitInWallet: { merge: true },
      ecommerceProduct: { merge: true },
      economizometer: { merge: true },
      getUserCashback: { merge: true },

      readUnitById: findInList('units', '_id', 'unitId'),
      readEcommerceStoreById: findInList('stores', 'id', 'storeId'),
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
    fields: each({ merge: keepWhenMissing }, 'cartItems', 'changedCartItems'),
  },
  // There's only one company, and several documents select parts of it.
  Company: { keyFields: [] },
  Consumer: { fields: { addresses: newest } },
  ConsumerAddress: {
    fields: each(
      newest,
      ...['postalCode', 'street', 'neighborhood', 'number', 'complement', 'type', 'city', 'coordinates', 'main'],
    ),
  },
  ConsumerState: { keyFields: ['federativeUnit'] },
  // The active voucher may have the `_id` of the one on offer, and has dates of its own.
  PointsVoucher: { keyFields: false },
  UserCashback: {
    fields: each(newest, 'activated_amount', 'inactivated_amount', 'is_locked', 'activated_at', 'next_expiration'),
  },
  WalletBenefit: { fields: each(newest, 'active', 'activeAt', 'consumedAt') },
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

  // Items have no identity: a newer response replaces them all.
  ShoppingList: { fields: { items: { merge: false } } },
  ClubShoppingList: { fields: { items: { merge: false } } },

  // The same offer has two types.
  AppSale: { fields: offerFields },
  AppSaleDetails: { fields: offerFields },
};
