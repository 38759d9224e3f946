export {
  ScreenPlaceholder as CartSummary,
  ScreenPlaceholder as ScheduleDate,
  ScreenPlaceholder as PaymentMethod,
} from '@/components/ScreenPlaceholder/ScreenPlaceholder';
