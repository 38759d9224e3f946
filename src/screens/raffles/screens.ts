export { RaffleDetail } from './detail/RaffleDetail';
export { ProductsGroupScreen } from './products/ProductsGroupScreen';
export { Raffle } from './Raffle';
export { RaffleRulesWebView } from './rules/RaffleRulesWebView';
export { RulesScreen } from './rules/RulesScreen';
