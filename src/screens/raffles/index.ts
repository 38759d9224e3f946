/*
 * Defines the raffle screens as lazy ones that share a single dynamic import of their module.
 */
import { lazyScreen } from '@/components/Deferred/lazyScreen';

const load = () => import('./screens');

export const Raffle = {
  Main: lazyScreen(load, 'Raffle'),
  Detail: lazyScreen(load, 'RaffleDetail'),
  RulesWebView: lazyScreen(load, 'RaffleRulesWebView'),
  Rules: lazyScreen(load, 'RulesScreen'),
  ProductsGroup: lazyScreen(load, 'ProductsGroupScreen'),
};
