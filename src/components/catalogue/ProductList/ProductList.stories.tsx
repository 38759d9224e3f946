/*
 * Shows the product list with three sample products and a searched text, and in its loading state.
 */
import { coffee, milk, pie } from '../examples';
import { ProductList } from './ProductList';

export default {
  title: 'ProductList',
  component: ProductList,
  args: { products: [coffee, milk, pie], totalFound: 3, searchedText: 'café da tarde', onGetMore: () => {} },
};

export const Basic = {};
export const Loading = { args: { loading: true } };
