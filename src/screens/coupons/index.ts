import { deferredScreen } from '@/components/Deferred/deferredScreen';

const load = () => import('./screens');

export const Coupons = {
  History: deferredScreen(load, 'CouponsHistory'),
  Wallet: deferredScreen(load, 'CouponWallet'),
  Register: deferredScreen(load, 'CouponRegister'),
  Details: deferredScreen(load, 'CouponDetails'),
};
