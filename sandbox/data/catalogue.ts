/*
 * Builds the catalogue's state; the combos are picked from the same product list that it returns.
 */
import { combos } from './combos';
import { departments } from './departments';
import { products } from './products';
import { showcaseState } from './showcase';

export const catalogueState = (count?: number) => {
  const all = products(count);
  return { departments: departments(), products: all, combos: combos(all), ...showcaseState() };
};
