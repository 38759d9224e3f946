export {
  ScreenPlaceholder as HomeScreen,
  ScreenPlaceholder as DepartmentsScreen,
} from '@/components/ScreenPlaceholder/ScreenPlaceholder';
