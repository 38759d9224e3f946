export {
  ScreenPlaceholder as Flyers,
  ScreenPlaceholder as FlyerDetails,
} from '@/components/ScreenPlaceholder/ScreenPlaceholder';
