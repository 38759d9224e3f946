export { ProductOfferDetails } from './offerDetails/ProductOfferDetails';
export {
  ScreenPlaceholder as Offers,
  ScreenPlaceholder as OffersScheduleScreen,
  ScreenPlaceholder as FavoritesScreen,
} from '@/components/ScreenPlaceholder/ScreenPlaceholder';
