import { lazyScreen } from '@/components/Deferred/lazyScreen';

// Separate chunks, because the home is a first screen and the list of departments is rarely opened.
export const Storefront = {
  Home: lazyScreen(() => import('./home/HomeScreen'), 'HomeScreen'),
  Departments: lazyScreen(() => import('./departments/DepartmentsScreen'), 'DepartmentsScreen'),
};
