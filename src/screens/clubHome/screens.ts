export { ScreenPlaceholder as ClubHomeScreen } from '@/components/ScreenPlaceholder/ScreenPlaceholder';
