export {
  ScreenPlaceholder as CouponsHistory,
  ScreenPlaceholder as CouponWallet,
  ScreenPlaceholder as CouponRegister,
  ScreenPlaceholder as CouponDetails,
} from '@/components/ScreenPlaceholder/ScreenPlaceholder';
