export { ScreenPlaceholder as LoyaltyCard } from '@/components/ScreenPlaceholder/ScreenPlaceholder';
