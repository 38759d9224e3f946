import { deferred } from '@/components/Deferred/deferred';

export const Search = {
  Main: deferred(() => import('./screens'), 'Search'),
  // Apart: it brings the camera and a decoder along.
  BarcodeScanner: deferred(() => import('./scanner/BarcodeScanner'), 'BarcodeScanner'),
};
