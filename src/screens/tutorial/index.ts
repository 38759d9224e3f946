/*
 * Exposes the tutorial as a screen whose code loads on demand.
 */
import { lazyScreen } from '@/components/Deferred/lazyScreen';

const load = () => import('./screens');

export const Tutorial = {
  Main: lazyScreen(load, 'TutorialComponent'),
};
