/*
 * The four screens share one dynamic import, so the first to load brings them all.
 */
import { lazyScreen } from '@/components/Deferred/lazyScreen';

const load = () => import('./screens');

export const Coupons = {
  History: lazyScreen(load, 'CouponsHistory'),
  Wallet: lazyScreen(load, 'CouponWallet'),
  Register: lazyScreen(load, 'CouponRegister'),
  Details: lazyScreen(load, 'CouponDetails'),
};
