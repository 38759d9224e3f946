import type { OfferRecord } from '../data/offers';
import type { Context, Data, Domain } from '../domain';
import { picture } from '../pictures';
import type { State } from '../state';
import type {
  AppSaleDetails,
  MutationActivateSaleArgs,
  MutationUpdateProductFavoriteStatusArgs,
  QueryAppSaleArgs,
  QueryAppSalesArgs,
  QueryClubDepartmentsArgs,
  SalesFilter,
  SortingOptions,
} from '../types.generated';
import { unitByErpId } from './places';

type Product = { sku?: string | null; groupId?: string | null };

const sameProduct = (one: Product, other: Product) =>
  Boolean((one.sku && one.sku === other.sku) || (one.groupId && one.groupId === other.groupId));

/** When the shopper marked the offer's product as a favourite; undefined for guests. */
const favoriteSince = ({ state, shopperOrNull }: Context, { sku, group_id: groupId }: OfferRecord) => {
  const reader = shopperOrNull()?.id;
  return state.favoriteProducts.find((each) => each.personId === reader && sameProduct(each, { sku, groupId }))?.at;
};

const activatedAt = ({ state, shopperOrNull }: Context, { id }: OfferRecord) => {
  const reader = shopperOrNull()?.id;
  return state.offerActivations.find(({ personId, offerId }) => personId === reader && offerId === id)?.at;
};

const reais = (cents: number | null) => (cents === null ? null : cents / 100);

/** An offer in the API's format: with its picture, in reais, and with this shopper's activation and favourite. */
const offerFor = (context: Context, offer: OfferRecord) => ({
  ...offer,
  image_url: offer.icons && picture(offer.icons),
  price: reais(offer.price),
  discounted_price: reais(offer.discounted_price),
  cashback_absolute: reais(offer.cashback_absolute),
  activated: Boolean(activatedAt(context, offer)),
  activated_at: activatedAt(context, offer) ?? null,
  favorited: Boolean(favoriteSince(context, offer)),
});

/** An offer made for one shopper is hidden from all others. */
const isVisible = ({ shopperOrNull }: Context) => {
  const reader = shopperOrNull()?.id;
  return ({ personId }: OfferRecord) => personId === null || personId === reader;
};

const selectionKinds = [
  ['offersScheduleId', 'relatedOffersScheduleId'],
  ['campaignId', 'relatedCampaignId'],
  ['omniCampaignId', 'relatedOmniCampaignId'],
  ['highlightedOfferId', 'relatedHighlightedOfferId'],
] as const;

/**
 * The offers of the requested schedule, campaign or highlight, or the related ones: what its departments have besides.
 */
function selectedOffers({ offers, offerSelections }: State, args: Partial<QueryAppSalesArgs>) {
  for (const [kind, relatedKind] of selectionKinds) {
    const selectionId = args[kind] ?? args[relatedKind];
    if (!selectionId) continue;
    const theme = offerSelections.find((each) => each.kind === kind && each.id === selectionId)?.theme;
    const members = offers.filter((offer) => theme && offer.theme === theme);
    if (args[kind]) return members;
    const departments = members.map(({ departmentId }) => departmentId);
    return offers.filter((offer) => !members.includes(offer) && departments.includes(offer.departmentId));
  }
  return offers;
}

const plain = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase().trim();

/** A filter that is absent or null matches both. */
const agrees = (wanted: boolean | null | undefined, is: unknown) => wanted == null || wanted === Boolean(is);

function matching(context: Context, args: Partial<QueryAppSalesArgs>) {
  const unitId = unitByErpId(context, args.unit)?._id ?? '';
  // A schedule, campaign or highlight shows all of its offers.
  const activatable = args.activatable || !selectionKinds.some(([kind]) => args[kind]) ? args.activatable : null;
  return selectedOffers(context.state, args)
    .filter(isVisible(context))
    .filter(
      (offer) =>
        (!args.unit || offer.unitIds.includes(unitId)) &&
        agrees(args.personalized, offer.personId) &&
        agrees(activatable, offer.activatable) &&
        agrees(args.isFlash, offer.flash) &&
        agrees(args.isFavorited, favoriteSince(context, offer)) &&
        (!args.types?.length || args.types.includes(offer.type ?? null)) &&
        (!args.search || plain(offer.name).includes(plain(args.search))) &&
        (!args.departmentId || offer.departmentId === args.departmentId) &&
        (!args.categoryId || offer.categoryId === args.categoryId),
    );
}

function sorted(offers: OfferRecord[], context: Context, sortBy?: SortingOptions | null) {
  const by = (rank: (offer: OfferRecord) => number) => offers.toSorted((a, b) => rank(a) - rank(b));
  const byName = () => offers.toSorted((a, b) => a.name.localeCompare(b.name, 'pt-BR'));
  const since = (offer: OfferRecord) => Date.parse(favoriteSince(context, offer) ?? '') || 0;
  const last = Number.MAX_SAFE_INTEGER;
  switch (sortBy) {
    case 'ALPHABETICALLY_ASC':
      return byName();
    case 'ALPHABETICALLY_DESC':
      return byName().reverse();
    case 'BIGGER_DISCOUNT':
      return by(({ discount_percentage }) => -(discount_percentage ?? 0));
    case 'SMALLER_PRICE':
      return by(({ price, discounted_price }) => discounted_price ?? price ?? last);
    case 'END_TIME_ASC':
      // Offers that have ended come last.
      return by(({ end_time }) => (Date.parse(end_time) > Date.now() ? Date.parse(end_time) : last));
    case 'FAVORITED_DATE_ASC':
      return by(since);
    case 'FAVORITED_DATE_DESC':
      return by((offer) => -since(offer));
    case 'RANDOM':
      // The same order for every page.
      return by(({ id }) => (Number(id) * 7919) % 101);
    default:
      return offers;
  }
}

function pageOf(offers: OfferRecord[], { page, pageSize, cursor }: QueryAppSalesArgs) {
  if (page > 0) return { items: offers.slice((page - 1) * pageSize, page * pageSize), nextCursor: null };
  // The cursor lists the ids that were returned already, so that removing a favourite meanwhile leaves no gap.
  const given = cursor?.split('.') ?? [];
  const rest = offers.filter(({ id }) => !given.includes(id));
  const items = rest.slice(0, pageSize);
  const nextCursor = rest.length > pageSize ? [...given, ...items.map(({ id }) => id)].join('.') : null;
  return { items, nextCursor };
}

const details = (context: Context, offer: OfferRecord): Data<AppSaleDetails> => ({
  ...offerFor(context, offer),
  units: context.state.units.filter(({ _id }) => offer.unitIds.includes(_id)),
  personalized: offer.personId !== null,
  shareMessage: `Olha esta oferta do clube: ${offer.name}!`,
});

export const offers: Domain = {
  queries: {
    appSales: (args: QueryAppSalesArgs, context) => {
      const found = sorted(matching(context, args), context, args.sortBy);
      const { items, nextCursor } = pageOf(found, args);
      const appSales = items.map((offer) => offerFor(context, offer));
      return { records: found.length, page: args.page, nextCursor, appSales };
    },
    appSale: ({ id }: QueryAppSaleArgs, context) => {
      const offer = context.state.offers.filter(isVisible(context)).find((each) => each.id === id);
      return offer ? details(context, offer) : null;
    },
    clubDepartments: ({ filters, types, personalized, unit }: QueryClubDepartmentsArgs, context) => {
      const asks = (filter: SalesFilter) => filters?.includes(filter);
      // Without these filters, offers that must be activated don't count: the list leaves them out too.
      const activatable = Boolean(asks('ACTIVATABLE') || asks('ACTIVATED'));
      const found = matching(context, { types, personalized, unit, activatable }).filter(
        (offer) =>
          (!asks('ACTIVATED') || activatedAt(context, offer)) &&
          (!asks('ADDITIONAL_POINTS_RATE') || offer.additional_points_rate) &&
          (!asks('CASHBACK') || offer.cashback_percentage || offer.cashback_absolute),
      );
      return context.state.departments.flatMap(({ id, name, children }) => {
        const categories = (children ?? []).flatMap((each) =>
          found.some(({ categoryId }) => categoryId === each?.id) ? [{ id: each?.id, name: each?.name }] : [],
        );
        return categories.length ? [{ id, name, categories }] : [];
      });
    },
  },
  mutations: {
    activateSale: ({ _id }: MutationActivateSaleArgs, context) => {
      const { id: personId } = context.shopper();
      const offer = context.state.offers.filter(isVisible(context)).find(({ id }) => id === _id);
      if (!offer?.activatable || offer.refusesActivation) return false;
      const { offerActivations } = context.state;
      if (!offerActivations.some((each) => each.personId === personId && each.offerId === _id))
        offerActivations.push({ personId, offerId: _id, at: new Date().toISOString() });
      return true;
    },
    updateProductFavoriteStatus: (
      { favorite, sku = null, groupId = null }: MutationUpdateProductFavoriteStatusArgs,
      { state, shopper },
    ) => {
      const { id: personId } = shopper();
      if (!sku && !groupId) return { favorited: false, success: false };
      state.favoriteProducts = state.favoriteProducts.filter(
        (each) => each.personId !== personId || !sameProduct(each, { sku, groupId }),
      );
      if (favorite) state.favoriteProducts.push({ personId, sku, groupId, at: new Date().toISOString() });
      return { favorited: favorite, success: true };
    },
  },
  actions: {
    /**
     * {unit, activatable?}: ends the offers of a unit, named by its `id_erp`: all, or only those with or without
     * activation.
     */
    endOffers: (state, { unit, activatable }: { unit: string; activatable?: boolean }) => {
      const unitId = unitByErpId({ state }, unit)?._id;
      for (const offer of state.offers)
        if (agrees(activatable, offer.activatable)) offer.unitIds = offer.unitIds.filter((id) => id !== unitId);
    },
  },
};
