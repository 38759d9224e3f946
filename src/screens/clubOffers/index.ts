import { deferred } from '@/components/Deferred/deferred';

const load = () => import('./screens');

export const ClubOffers = {
  Offers: deferred(load, 'Offers'),
  OffersSchedule: deferred(load, 'OffersScheduleScreen'),
  ProductOfferDetails: deferred(load, 'ProductOfferDetails'),
  Favorites: deferred(load, 'FavoritesScreen'),
};
