export {
  ScreenPlaceholder as Raffle,
  ScreenPlaceholder as RaffleDetail,
  ScreenPlaceholder as RaffleRulesWebView,
  ScreenPlaceholder as RulesScreen,
  ScreenPlaceholder as ProductsGroupScreen,
} from '@/components/ScreenPlaceholder/ScreenPlaceholder';
