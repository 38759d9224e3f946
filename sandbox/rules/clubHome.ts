/*
 * Serves the club's home: banners, highlighted offers, flyers, social networks and the loyalty
 * card. Most queries turn the unit's ERP id into its internal id and pick the records that list
 * it. Flyer pages are not stored as pictures: currentFlyer hands out paths, and the route draws
 * the page when it is fetched, from the offers in the state at that time. Changes to offers or
 * flyers therefore show up in the next picture.
 */
import type { FlyerPageRecord, FlyerRecord } from '../data/clubHome';
import type { Theme } from '../data/offers';
import { ids } from '../data/people';
import type { Domain } from '../domain';
import { pngResponse } from '../drawing';
import { flyerPage } from '../flyerPage';
import { picture } from '../pictures';
import type { State } from '../state';
import type {
  QueryAppBannersArgs,
  QueryAppHighlightedOfferArgs,
  QueryCurrentFlyerArgs,
  QueryLoyaltyCardArgs,
  QuerySocialMediaArgs,
} from '../types.generated';
import { unitByErpId } from './places';

/**
 * Page numbers in the paths start at 1, and the route below subtracts 1 again, so both must change
 * together.
 */
const pagesOf = ({ _id, pages }: FlyerRecord) =>
  pages.map((_, index) => {
    const image = `/flyers/${_id}/${index + 1}.png`;
    return { image, thumbnail: image };
  });

/** Returns the offers that a flyer's page can show: those for everybody with a price, but no flash offers. */
function offersOn({ theme, departments = [] }: FlyerPageRecord, { unitIds }: FlyerRecord, state: State) {
  // Flyer pages name their departments, while offers refer to them by id. A page with neither
  // theme nor departments matches no offer.
  const departmentIds = state.departments.filter(({ name }) => departments.includes(name)).map(({ id }) => id);
  // A theme takes precedence over departments. An offer must be valid in every unit of the flyer:
  // one valid only in the first of two units is left out.
  return state.offers.filter(
    (offer) =>
      (theme ? offer.theme === theme : departmentIds.includes(offer.departmentId)) &&
      unitIds.every((id) => offer.unitIds.includes(id)) &&
      offer.price &&
      !offer.personId &&
      !offer.flash,
  );
}

export const clubHome: Domain = {
  queries: {
    appBanners: ({ unit, offersScheduleId }: QueryAppBannersArgs, context) => {
      const unitId = unitByErpId(context, unit)?._id ?? '';
      // A schedule id replaces the filter by unit, so its banners are returned whatever the unit.
      return context.state.clubBanners.filter((banner) =>
        offersScheduleId ? banner.offersScheduleId === offersScheduleId : banner.unitIds.includes(unitId),
      );
    },
    appHighlightedOffer: ({ id, type, unitErpId }: QueryAppHighlightedOfferArgs, context) => {
      const unitId = unitByErpId(context, unitErpId)?._id ?? '';
      // An id alone decides, ignoring unit and type. Otherwise the unit must match, and the type
      // only if one is given; the first match in the list is returned.
      const isRequested = (each: (typeof context.state.highlights)[number]) =>
        id ? each.id === id : each.unitIds.includes(unitId) && (!type || each.type === type);
      return context.state.highlights.find(isRequested) ?? null;
    },
    currentFlyer: ({ unit }: QueryCurrentFlyerArgs, context) => {
      const unitId = unitByErpId(context, unit)?._id ?? '';
      const current = context.state.flyers.filter(({ unitIds }) => unitIds.includes(unitId));
      return current.map((flyer) => ({ ...flyer, flyerPage: pagesOf(flyer) }));
    },
    socialMedia: ({ unit }: QuerySocialMediaArgs, context) => {
      const { socialMedia } = context.state;
      // A unit without an entry of its own gets the shared default entry.
      return socialMedia[unitByErpId(context, unit)?._id ?? ''] ?? socialMedia['']!;
    },
    loyaltyCard: ({ deviceOSType }: QueryLoyaltyCardArgs, { shopper }) => {
      const { id, name, documentNo } = shopper();
      // Heitor shops without the club, so he has no card.
      if (id === ids.heitor) return { url: null };
      if (deviceOSType === 'ANDROID')
        return {
          url: picture(['identification-card'], { text: name, background: '#0b6b3a', width: 640, height: 400 }),
        };
      // Just the pass's unsigned content, which phones refuse: signing takes the retailer's certificate.
      const pass = { formatVersion: 1, description: 'Carteira do cliente', barcode: { message: documentNo } };
      return { url: Buffer.from(JSON.stringify(pass)).toString('base64') };
    },
  },
  actions: {
    /** {theme}: gives all offers this theme, so that its selections have several pages. */
    themeAllOffers(state, { theme }: { theme: Theme }) {
      for (const offer of state.offers) offer.theme = theme;
    },
    /** {id, pages}: publishes the first pages of the week's flyer under this id, replacing any flyer that has it. */
    publishFlyer(state, { id, pages }: { id: string; pages: number }) {
      const week = state.flyers[0]!;
      // Asking for more pages than the week's flyer has gives all of them. The page records are
      // shared with that flyer, not copied.
      const flyer = { ...week, _id: id, pages: week.pages.slice(0, pages) };
      const index = state.flyers.findIndex(({ _id }) => _id === id);
      // With no flyer under this id, the index is the length of the list, so the assignment
      // appends.
      state.flyers[index < 0 ? state.flyers.length : index] = flyer;
    },
  },
  routes: {
    '/flyers/': ({ pathname }, state) => {
      // For example, "/flyers/week/2.png" becomes "week/2", which gives the flyer "week" and the
      // number "2", thus the page at index 1.
      const [flyerId, number] = pathname.replace(/^\/flyers\/|\.png$/g, '').split('/');
      const flyer = state.flyers.find(({ _id }) => _id === flyerId);
      // A number that is missing, out of range or not numeric finds no page and ends in the 404
      // below.
      const page = flyer?.pages[Number(number) - 1];
      if (!flyer || !page) return new Response('No such page', { status: 404 });
      return pngResponse(flyerPage(page, offersOn(page, flyer, state), flyer.lastDay));
    },
  },
};
