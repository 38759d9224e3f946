import { deferredScreen } from '@/components/Deferred/deferredScreen';

export const Search = {
  Main: deferredScreen(() => import('./screens'), 'Search'),
  // Apart: it brings the camera and a decoder along.
  BarcodeScanner: deferredScreen(() => import('./scanner/BarcodeScanner'), 'BarcodeScanner'),
};
