export { FavoritesScreen } from './favorites/FavoritesScreen';
export { ProductOfferDetails } from './offerDetails/ProductOfferDetails';
export { Offers } from './offers/Offers';
export { OffersScheduleScreen } from './schedule/OffersScheduleScreen';
