export {
  ScreenPlaceholder as Cashback,
  ScreenPlaceholder as CashbackActivation,
} from '@/components/ScreenPlaceholder/ScreenPlaceholder';
