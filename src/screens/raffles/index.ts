import { deferred } from '@/components/Deferred/deferred';

const load = () => import('./screens');

export const Raffle = {
  Main: deferred(load, 'Raffle'),
  Detail: deferred(load, 'RaffleDetail'),
  RulesWebView: deferred(load, 'RaffleRulesWebView'),
  Rules: deferred(load, 'RulesScreen'),
  ProductsGroup: deferred(load, 'ProductsGroupScreen'),
};
