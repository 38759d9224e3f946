import { deferred } from '@/components/Deferred/deferred';

const load = () => import('./screens');

export const Coupons = {
  History: deferred(load, 'CouponsHistory'),
  Wallet: deferred(load, 'CouponWallet'),
  Register: deferred(load, 'CouponRegister'),
  Details: deferred(load, 'CouponDetails'),
};
