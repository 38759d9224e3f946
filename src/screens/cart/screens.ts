export { ScreenPlaceholder as Cart } from '@/components/ScreenPlaceholder/ScreenPlaceholder';
