export {
  ScreenPlaceholder as ContactUs,
  ScreenPlaceholder as WorkUs,
} from '@/components/ScreenPlaceholder/ScreenPlaceholder';
