export {
  ScreenPlaceholder as ShoppingLists,
  ScreenPlaceholder as ClubShoppingListDetails,
  ScreenPlaceholder as ShoppingListDetails,
} from '@/components/ScreenPlaceholder/ScreenPlaceholder';
