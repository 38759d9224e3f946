import { deferredScreen } from '@/components/Deferred/deferredScreen';

const load = () => import('./screens');

export const Tutorial = {
  Main: deferredScreen(load, 'TutorialComponent'),
};
