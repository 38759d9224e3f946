import { deferredScreen } from '@/components/Deferred/deferredScreen';

// Apart: the home is a first screen, and the list of departments is seldom opened.
export const Storefront = {
  Home: deferredScreen(() => import('./home/HomeScreen'), 'HomeScreen'),
  Departments: deferredScreen(() => import('./departments/DepartmentsScreen'), 'DepartmentsScreen'),
};
