export { Combo } from './combo/Combo';
export { ProductDetailsScreen } from './details/ProductDetailsScreen';
