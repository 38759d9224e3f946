import { deferred } from '@/components/Deferred/deferred';

const load = () => import('./screens');

export const Search = {
  Main: deferred(load, 'Search'),
  BarcodeScanner: deferred(load, 'BarcodeScanner'),
};
