export {
  ScreenPlaceholder as Offers,
  ScreenPlaceholder as OffersScheduleScreen,
  ScreenPlaceholder as ProductOfferDetails,
  ScreenPlaceholder as FavoritesScreen,
} from '@/components/ScreenPlaceholder/ScreenPlaceholder';
