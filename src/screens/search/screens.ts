export {
  ScreenPlaceholder as Search,
  ScreenPlaceholder as BarcodeScanner,
} from '@/components/ScreenPlaceholder/ScreenPlaceholder';
