export { ScreenPlaceholder as Config } from '@/components/ScreenPlaceholder/ScreenPlaceholder';
