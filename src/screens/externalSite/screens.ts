export { ScreenPlaceholder as ExternalSite } from '@/components/ScreenPlaceholder/ScreenPlaceholder';
