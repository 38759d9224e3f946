export { ScreenPlaceholder as AuthScreen } from '@/components/ScreenPlaceholder/ScreenPlaceholder';
