export {
  ScreenPlaceholder as Points,
  ScreenPlaceholder as PointsHistory,
  ScreenPlaceholder as PointsTutorial,
  ScreenPlaceholder as VoucherActivation,
} from '@/components/ScreenPlaceholder/ScreenPlaceholder';
