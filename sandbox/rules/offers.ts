/*
 * Finds, sorts and pages the offers of the club, and records which ones a shopper activates or
 * marks as a favourite. A query for offers passes through selectedOffers, the filters of
 * findOffers, sortOffers and pageOf, and only the offers on the page are turned into responses.
 * Offers are shared by all shoppers, so activations and favourites are kept in separate records
 * and joined in for each request. Guests may read, but changes need a login.
 */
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

/**
 * Two products without any id are not the same, or else all combos would share one favourite. Both
 * ids must be strictly equal, so null doesn't match undefined; the mutation below therefore fills
 * in null for an id that is missing.
 */
const isSameProduct = (one: Product, other: Product) =>
  Boolean(one.sku || one.groupId) && one.sku === other.sku && one.groupId === other.groupId;

/** Returns when the shopper marked the offer's product as a favourite; undefined if they haven't. */
const favoriteSince = ({ state, shopperOrNull }: Context, { sku, group_id: groupId }: OfferRecord) => {
  // A guest has no id here, which matches no stored favourite.
  const shopperId = shopperOrNull()?.id;
  return state.favoriteProducts.find((each) => each.personId === shopperId && isSameProduct(each, { sku, groupId }))
    ?.at;
};

const activatedAt = ({ state, shopperOrNull }: Context, { id }: OfferRecord) => {
  const shopperId = shopperOrNull()?.id;
  return state.offerActivations.find(({ personId, offerId }) => personId === shopperId && offerId === id)?.at;
};

/**
 * No price must stay null, because 0 would read as free.
 */
const reais = (cents: number | null) => (cents === null ? null : cents / 100);

/** Returns an offer in the API's format, with amounts in reais and with this shopper's activation and favourite. */
const offerResponse = (context: Context, offer: OfferRecord) => ({
  ...offer,
  image_url: offer.icons && picture(offer.icons),
  price: reais(offer.price),
  discounted_price: reais(offer.discounted_price),
  cashback_absolute: reais(offer.cashback_absolute),
  activated: Boolean(activatedAt(context, offer)),
  activated_at: activatedAt(context, offer) ?? null,
  favorited: Boolean(favoriteSince(context, offer)),
});

/** Returns a filter that hides offers made for other shoppers. */
const isVisible = ({ shopperOrNull }: Context) => {
  // For a guest only the offers that aren't tied to a person remain.
  const shopperId = shopperOrNull()?.id;
  return ({ personId }: OfferRecord) => personId === null || personId === shopperId;
};

/**
 * Pairs each argument with the one for its related offers. The order matters: selectedOffers uses
 * the first pair that has an id and ignores the rest.
 */
const selectionKinds = [
  ['offersScheduleId', 'relatedOffersScheduleId'],
  ['campaignId', 'relatedCampaignId'],
  ['omniCampaignId', 'relatedOmniCampaignId'],
  ['highlightedOfferId', 'relatedHighlightedOfferId'],
] as const;

/**
 * Returns the offers of the requested schedule, campaign or highlight, or those related to it: the other offers of the
 * same departments.
 */
function selectedOffers({ offers, offerSelections }: State, args: Partial<QueryAppSalesArgs>) {
  for (const [kind, relatedKind] of selectionKinds) {
    const selectionId = args[kind] ?? args[relatedKind];
    if (!selectionId) continue;
    const theme = offerSelections.find((each) => each.kind === kind && each.id === selectionId)?.theme;
    // An unknown selection has no theme. Without the check for it, undefined would equal the
    // missing theme of ordinary offers and select them.
    const members = offers.filter((offer) => theme && offer.theme === theme);
    if (args[kind]) return members;
    // If the members are in departments A, A and B, the related offers are all others in A or B.
    // Without members there are no related offers either.
    const departments = members.map(({ departmentId }) => departmentId);
    return offers.filter((offer) => !members.includes(offer) && departments.includes(offer.departmentId));
  }
  return offers;
}

/**
 * NFD splits a letter from its accent, and the marks are then removed, so "Linguiça" becomes
 * "linguica". Search text and names must both pass through here to match.
 */
const normalized = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase().trim();

/** Without a filter, every value matches. */
const matchesFilter = (filter: boolean | null | undefined, value: unknown) =>
  filter == null || filter === Boolean(value);

function findOffers(context: Context, args: Partial<QueryAppSalesArgs>) {
  // Queries name a unit by its id_erp, while offers list the _id of their units.
  const unitId = unitByErpId(context, args.unit)?._id ?? '';
  // A schedule, campaign or highlight also has offers that need activation, even if the query excludes them.
  const activatable = args.activatable || !selectionKinds.some(([kind]) => args[kind]) ? args.activatable : null;
  // With a campaignId and activatable false, the filter has become null and lets both kinds
  // through; true stays true. The offers related to a campaign keep the filter as it was sent.
  // Each remaining condition applies only if its argument is given, and all of them must hold.
  return selectedOffers(context.state, args)
    .filter(isVisible(context))
    .filter(
      (offer) =>
        (!args.unit || offer.unitIds.includes(unitId)) &&
        matchesFilter(args.personalized, offer.personId) &&
        matchesFilter(activatable, offer.activatable) &&
        matchesFilter(args.isFlash, offer.flash) &&
        matchesFilter(args.isFavorited, favoriteSince(context, offer)) &&
        (!args.types?.length || args.types.includes(offer.type ?? null)) &&
        (!args.search || normalized(offer.name).includes(normalized(args.search))) &&
        (!args.departmentId || offer.departmentId === args.departmentId) &&
        (!args.categoryId || offer.categoryId === args.categoryId),
    );
}

/**
 * Sorts into a new array, as the one passed in can be needed in its stored order. Equal ranks keep
 * their order, so that separate requests for pages agree with each other.
 */
function sortOffers(offers: OfferRecord[], context: Context, sortBy?: SortingOptions | null) {
  const orderBy = (rank: (offer: OfferRecord) => number) => offers.toSorted((a, b) => rank(a) - rank(b));
  const byName = () => offers.toSorted((a, b) => a.name.localeCompare(b.name, 'pt-BR'));
  // An offer that isn't a favourite gets 0, because NaN would upset the comparison.
  const favoritedAt = (offer: OfferRecord) => Date.parse(favoriteSince(context, offer) ?? '') || 0;
  // A finite number, since two equal ones subtract to 0, while Infinity minus Infinity is NaN.
  const last = Number.MAX_SAFE_INTEGER;
  switch (sortBy) {
    case 'ALPHABETICALLY_ASC':
      return byName();
    case 'ALPHABETICALLY_DESC':
      return byName().reverse();
    case 'BIGGER_DISCOUNT':
      return orderBy(({ discount_percentage }) => -(discount_percentage ?? 0));
    case 'SMALLER_PRICE':
      return orderBy(({ price, discounted_price }) => discounted_price ?? price ?? last);
    case 'END_TIME_ASC':
      // Offers that have ended come last.
      return orderBy(({ end_time }) => (Date.parse(end_time) > Date.now() ? Date.parse(end_time) : last));
    case 'FAVORITED_DATE_ASC':
      return orderBy(favoritedAt);
    case 'FAVORITED_DATE_DESC':
      return orderBy((offer) => -favoritedAt(offer));
    // The ids 5, 6, 7 and 8 get the ranks 3, 44, 85 and 25, so they are returned as 5, 8, 6, 7.
    // This needs ids that are numbers.
    case 'RANDOM':
      // Not really random: every page needs the same order.
      return orderBy(({ id }) => (Number(id) * 7919) % 101);
    default:
      return offers;
  }
}

/**
 * Page numbers start at 1: page 2 with 10 offers each returns those at positions 10 to 19. Page 0
 * switches to the cursor.
 */
function pageOf(offers: OfferRecord[], { page, pageSize, cursor }: QueryAppSalesArgs) {
  if (page > 0) return { items: offers.slice((page - 1) * pageSize, page * pageSize), nextCursor: null };
  // The cursor lists the ids that were returned already, so that removing a favourite meanwhile leaves no gap.
  const returnedIds = cursor?.split('.') ?? [];
  const rest = offers.filter(({ id }) => !returnedIds.includes(id));
  const items = rest.slice(0, pageSize);
  // The cursor grows with each page: with 14 offers and a page size of 6, it holds 6 ids, then 12,
  // and is null with the last 2 offers. The ids are joined by dots, so they can't contain one.
  const nextCursor = rest.length > pageSize ? [...returnedIds, ...items.map(({ id }) => id)].join('.') : null;
  return { items, nextCursor };
}

const detailsResponse = (context: Context, offer: OfferRecord): Data<AppSaleDetails> => ({
  ...offerResponse(context, offer),
  units: context.state.units.filter(({ _id }) => offer.unitIds.includes(_id)),
  personalized: offer.personId !== null,
  shareMessage: `Olha esta oferta do clube: ${offer.name}!`,
});

export const offers: Domain = {
  queries: {
    appSales: (args: QueryAppSalesArgs, context) => {
      // Sorts everything before cutting out the page, and the record count is that of all matches.
      const found = sortOffers(findOffers(context, args), context, args.sortBy);
      const { items, nextCursor } = pageOf(found, args);
      const appSales = items.map((offer) => offerResponse(context, offer));
      return { records: found.length, page: args.page, nextCursor, appSales };
    },
    appSale: ({ id }: QueryAppSaleArgs, context) => {
      // An offer made for somebody else is answered with null, like an unknown id, so its
      // existence isn't revealed.
      const offer = context.state.offers.filter(isVisible(context)).find((each) => each.id === id);
      return offer ? detailsResponse(context, offer) : null;
    },
    clubDepartments: ({ filters, types, personalized, unit }: QueryClubDepartmentsArgs, context) => {
      const hasFilter = (filter: SalesFilter) => filters?.includes(filter);
      // Without these filters, offers that need activation don't count: the list of offers leaves them out too.
      const activatable = Boolean(hasFilter('ACTIVATABLE') || hasFilter('ACTIVATED'));
      const found = findOffers(context, { types, personalized, unit, activatable }).filter(
        (offer) =>
          (!hasFilter('ACTIVATED') || activatedAt(context, offer)) &&
          (!hasFilter('ADDITIONAL_POINTS_RATE') || offer.additional_points_rate) &&
          (!hasFilter('CASHBACK') || offer.cashback_percentage || offer.cashback_absolute),
      );
      // Keeps only categories that have at least one matching offer, and drops departments that
      // are left without categories.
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
      // Comes first, so that a guest gets an error and not just false.
      const { id: personId } = context.shopper();
      const offer = context.state.offers.filter(isVisible(context)).find(({ id }) => id === _id);
      if (!offer?.activatable || offer.refusesActivation) return false;
      const { offerActivations } = context.state;
      // Activating an offer again succeeds too, but adds no second record and keeps the first
      // time.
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
      // Removes the old record even when the product is to be marked again. There is thus at most
      // one record per shopper and product, and marking it again makes it the newest favourite.
      state.favoriteProducts = state.favoriteProducts.filter(
        (each) => each.personId !== personId || !isSameProduct(each, { sku, groupId }),
      );
      if (favorite) state.favoriteProducts.push({ personId, sku, groupId, at: new Date().toISOString() });
      return { favorited: favorite, success: true };
    },
  },
  actions: {
    /** {unit, activatable?}: `unit` is an `id_erp`. Ends all its offers, or only those with or without activation. */
    endOffers: (state, { unit, activatable }: { unit: string; activatable?: boolean }) => {
      const unitId = unitByErpId({ state }, unit)?._id;
      // An offer ends by losing the unit, so it stays available in its other units and can still
      // be opened by id. An unknown unit changes nothing.
      for (const offer of state.offers)
        if (matchesFilter(activatable, offer.activatable)) offer.unitIds = offer.unitIds.filter((id) => id !== unitId);
    },
  },
};
