import { deferred } from '@/components/Deferred/deferred';

const load = () => import('./screens');

export const Storefront = {
  Home: deferred(load, 'HomeScreen'),
  Departments: deferred(load, 'DepartmentsScreen'),
};
