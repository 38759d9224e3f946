/*
 * Shows the carousel with a title and three sample products, in the wide layout.
 */
import { coffee, milk, pie } from '../examples';
import { ProductsCarousel } from './ProductsCarousel';

export default {
  title: 'ProductsCarousel',
  component: ProductsCarousel,
  args: { title: 'Café da tarde', products: [coffee, milk, pie] },
  parameters: { layout: 'wide' },
};

export const Basic = {};
