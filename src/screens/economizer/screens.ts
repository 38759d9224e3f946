export {
  ScreenPlaceholder as Economizer,
  ScreenPlaceholder as EconomizerDetails,
} from '@/components/ScreenPlaceholder/ScreenPlaceholder';
