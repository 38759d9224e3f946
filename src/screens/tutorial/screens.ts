export { ScreenPlaceholder as TutorialComponent } from '@/components/ScreenPlaceholder/ScreenPlaceholder';
