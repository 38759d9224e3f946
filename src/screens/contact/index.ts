import { deferredScreen } from '@/components/Deferred/deferredScreen';

const load = () => import('./screens');

export const Contact = {
  ContactUs: deferredScreen(load, 'ContactUs'),
  WorkUs: deferredScreen(load, 'WorkUs'),
};
