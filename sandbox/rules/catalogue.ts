/*
 * Answers catalogue queries from the sandbox state: product lists and single products, combos,
 * home notifications, and the departments, banners and carousels of a store. Product records go
 * through productResponse before they leave, and the amounts handled here go through reais. The
 * product list and the carousels share one search, so both read the same kind of criteria. The
 * changeProduct action edits the record in the state, and later queries then see the new values.
 */
import type { ComboRecord } from '../data/combos';
import type { StoreRecord } from '../data/places';
import { findProduct, type ProductRecord } from '../data/products';
import { flagIds } from '../data/retailer';
import type { CarouselRecord } from '../data/showcase';
import type { Data, Domain } from '../domain';
import { paged } from '../paging';
import type { State } from '../state';
import type {
  EcommerceProduct,
  EcommerceProductSimilarProductsArgs as SimilarArgs,
  QueryComboArgs,
  QueryEcommerceProductArgs,
  QueryEcommerceProductsArgs,
  QueryHomeNotificationsArgs,
} from '../types.generated';
import { productResponse, reais } from './products';
import { labelPrice, search } from './search';

const carouselLength = 12;

/**
 * An item whose product is not found yields an empty array, which flatMap drops, so a combo can
 * return fewer items than its record lists.
 */
const comboItems = (state: State, { items }: ComboRecord): Data<EcommerceProduct>[] =>
  items.flatMap(({ productId, variantId, quantity }) => {
    const product = findProduct(state, productId);
    if (!product) return [];
    return {
      ...productResponse(product),
      comboItemId: `${productId}-item`,
      priorityQuantity: quantity,
      priorityVariant: product.variants.find(({ id }) => id === variantId) ?? null,
    };
  });

const comboResponse = (state: State, combo: ComboRecord) => ({
  ...combo,
  aggregatePrice: reais(combo.aggregatePrice),
  comboItems: comboItems(state, combo),
});

/**
 * Whatever remains of the record after name, action and comboId is passed to search as its
 * criteria. A combo that is found takes precedence, and the search is then skipped.
 */
function carouselResponse(state: State, { name, action, comboId, ...criteria }: CarouselRecord) {
  const combo = state.combos.find(({ id }) => id === comboId);
  if (combo) return { ...comboResponse(state, combo), name, action, products: [] };
  // Only a stock of exactly 0 excludes a product; a missing stock does not. Filtering before the
  // slice keeps sold-out products from using up any of the 12 places.
  const products = search(state.products, criteria).filter(({ stock }) => stock !== 0);
  return { name, action, products: products.slice(0, carouselLength).map(productResponse), comboItems: [] };
}

/** Returns the options of the filters. They come from all matches, not just from one page. */
function facets(products: ProductRecord[]) {
  // The map keeps one entry per brandId, and products without a brandId add no option.
  const brands = new Map(products.flatMap(({ brandId, brand }) => (brandId ? [[brandId, brand]] : [])));
  // Without the comparator, sort would compare as text and put 1000 before 900.
  const prices = products.map(labelPrice).sort((a, b) => a - b);
  return {
    brands: [...brands].map(([id, name]) => ({ id, name })),
    price: prices.length ? { minimumPrice: reais(prices[0]!), maximumPrice: reais(prices.at(-1)!) } : null,
  };
}

const hasBanners = ({ retailerFlagId }: StoreRecord) => retailerFlagId === flagIds.market;

export const catalogue: Domain = {
  queries: {
    ecommerceProducts: ({ page, pageSize, ...criteria }: QueryEcommerceProductsArgs, { state }) => {
      const matches = search(state.products, criteria);
      // Only the page is cut here; facets below still gets the full matches.
      const { items, ...pageInfo } = paged(matches, { page, pageSize });
      return { ...pageInfo, products: items.map(productResponse), meta: facets(matches) };
    },
    ecommerceProduct: ({ id }: QueryEcommerceProductArgs, { state }) => {
      const product = findProduct(state, id);
      return product ? productResponse(product) : null;
    },
    combo: ({ comboId }: QueryComboArgs, { state }) => {
      const combo = state.combos.find(({ id }) => id === comboId);
      return combo ? comboResponse(state, combo) : null;
    },
    homeNotifications: ({ type, storeId }: QueryHomeNotificationsArgs, { state }) =>
      state.homeNotifications.filter(
        (notification) => (!type || notification.type === type) && notification.storeEcommerceId === storeId,
      ),
  },
  fields: {
    Store: {
      departments: (_store, _args, { state }) => state.departments,
      banners: (store: StoreRecord, _args, { state }) => (hasBanners(store) ? state.banners : []),
      carousels: (_store, _args, { state }) => state.carousels.map((carousel) => carouselResponse(state, carousel)),
    },
    EcommerceProduct: {
      // A product without a department has no similar products. Ten are returned by default, but
      // an explicit 0 returns none.
      similarProducts: ({ id, departmentId }: ProductRecord, { records }: SimilarArgs, { state }) =>
        state.products
          .filter((product) => departmentId && product.departmentId === departmentId && product.id !== id)
          .slice(0, records ?? 10)
          .map(productResponse),
    },
  },
  actions: {
    /** {id, patch}: changes a product, for instance its `stock`, or its `price` in cents. */
    changeProduct: (state, { id, patch }: { id: string; patch: Partial<ProductRecord> }) => {
      const product = findProduct(state, id);
      if (!product) throw new Error(`No product "${id}"`);
      return Object.assign(product, patch);
    },
  },
};
