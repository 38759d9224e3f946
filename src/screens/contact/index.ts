import { deferred } from '@/components/Deferred/deferred';

const load = () => import('./screens');

export const Contact = {
  ContactUs: deferred(load, 'ContactUs'),
  WorkUs: deferred(load, 'WorkUs'),
};
