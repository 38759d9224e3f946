import { deferredScreen } from '@/components/Deferred/deferredScreen';

const load = () => import('./screens');

export const ClubOffers = {
  Offers: deferredScreen(load, 'Offers'),
  OffersSchedule: deferredScreen(load, 'OffersScheduleScreen'),
  ProductOfferDetails: deferredScreen(load, 'ProductOfferDetails'),
  Favorites: deferredScreen(load, 'FavoritesScreen'),
};
