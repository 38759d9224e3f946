export { CashbackActivation } from './activation/CashbackActivation';
export { Cashback } from './Cashback';
