export { ScreenPlaceholder as Notifications } from '@/components/ScreenPlaceholder/ScreenPlaceholder';
