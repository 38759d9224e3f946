export { LoyaltyCard } from './LoyaltyCard';
