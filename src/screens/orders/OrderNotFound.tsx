/*
 * Shows a negative screen with the order review texts on a transparent background.
 */
import { NegativeScreen } from '@/components/NegativeScreen/NegativeScreen';

export const OrderNotFound = () => (
  <NegativeScreen
    bg="transparent"
    title="screen.order_review.negative_screen.title"
    subtitle="screen.order_review.negative_screen.subtitle"
  />
);
