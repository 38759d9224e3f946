import { deferred } from '@/components/Deferred/deferred';

// Apart: the home is a first screen, and the list of departments is seldom opened.
export const Storefront = {
  Home: deferred(() => import('./home/HomeScreen'), 'HomeScreen'),
  Departments: deferred(() => import('./departments/DepartmentsScreen'), 'DepartmentsScreen'),
};
