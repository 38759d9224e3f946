/*
 * Shows the product card on its own with sample products: one discounted, one wholesale, one with
 * variants.
 */
import { coffee, milk, pie } from '../examples';
import { Product } from './Product';

export default { title: 'Product', component: Product, args: { product: coffee } };

export const Discounted = {};
export const Wholesale = { args: { product: milk } };
export const WithVariants = { args: { product: pie } };
