export { CouponRegister } from './CouponRegister';
export { CouponsHistory } from './CouponsHistory';
export { CouponWallet } from './CouponWallet';
export { CouponDetails } from './details/CouponDetails';
