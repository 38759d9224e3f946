/*
 * Shows the search bar without filters: empty, with the barcode button, and with a term filled in.
 */
import { SearchBar } from './SearchBar';

export default {
  title: 'SearchBar',
  component: SearchBar,
  args: { onSearch: () => {}, showFilters: false, showBarcode: false, initialSearch: '' },
};

export const Empty = {};
export const WithBarcode = { args: { showBarcode: true } };
export const Searched = { args: { initialSearch: 'Café' } };
