export {
  ScreenPlaceholder as ProductDetailsScreen,
  ScreenPlaceholder as Combo,
} from '@/components/ScreenPlaceholder/ScreenPlaceholder';
