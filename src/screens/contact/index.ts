/*
 * Both screens share one `load`, so opening either imports the module of both.
 */
import { lazyScreen } from '@/components/Deferred/lazyScreen';

const load = () => import('./screens');

export const Contact = {
  ContactUs: lazyScreen(load, 'ContactUs'),
  WorkUs: lazyScreen(load, 'WorkUs'),
};
