export {
  ScreenPlaceholder as UnavailableScreen,
  ScreenPlaceholder as UpdateScreen,
} from '@/components/ScreenPlaceholder/ScreenPlaceholder';
