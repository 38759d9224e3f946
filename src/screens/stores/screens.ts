export {
  ScreenPlaceholder as Stores,
  ScreenPlaceholder as Details,
} from '@/components/ScreenPlaceholder/ScreenPlaceholder';
