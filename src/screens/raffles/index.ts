import { deferredScreen } from '@/components/Deferred/deferredScreen';

const load = () => import('./screens');

export const Raffle = {
  Main: deferredScreen(load, 'Raffle'),
  Detail: deferredScreen(load, 'RaffleDetail'),
  RulesWebView: deferredScreen(load, 'RaffleRulesWebView'),
  Rules: deferredScreen(load, 'RulesScreen'),
  ProductsGroup: deferredScreen(load, 'ProductsGroupScreen'),
};
