export { ScreenPlaceholder as SelectStore } from '@/components/ScreenPlaceholder/ScreenPlaceholder';
