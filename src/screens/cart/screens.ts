export { Cart } from './CartScreen';
