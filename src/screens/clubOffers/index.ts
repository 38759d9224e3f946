/*
 * Exposes the club's offer screens for lazy loading; they share one dynamic import, and so one
 * module.
 */
import { lazyScreen } from '@/components/Deferred/lazyScreen';

const load = () => import('./screens');

export const ClubOffers = {
  Offers: lazyScreen(load, 'Offers'),
  OffersSchedule: lazyScreen(load, 'OffersScheduleScreen'),
  ProductOfferDetails: lazyScreen(load, 'ProductOfferDetails'),
  Favorites: lazyScreen(load, 'FavoritesScreen'),
};
