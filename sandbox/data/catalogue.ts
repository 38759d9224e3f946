import { departments } from './departments';
import { products } from './products';

export const catalogueState = () => ({ departments: departments(), products: products() });
