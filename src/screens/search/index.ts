import { lazyScreen } from '@/components/Deferred/lazyScreen';

export const Search = {
  Main: lazyScreen(() => import('./screens'), 'Search'),
  // A chunk of its own, because it includes the camera and a barcode decoder.
  BarcodeScanner: lazyScreen(() => import('./scanner/BarcodeScanner'), 'BarcodeScanner'),
};
