export { ScreenPlaceholder as RegisterScreen } from '@/components/ScreenPlaceholder/ScreenPlaceholder';
