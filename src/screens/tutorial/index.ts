import { deferred } from '@/components/Deferred/deferred';

const load = () => import('./screens');

export const Tutorial = {
  Main: deferred(load, 'TutorialComponent'),
};
