export {
  ScreenPlaceholder as OrderHistory,
  ScreenPlaceholder as OrderDetails,
  ScreenPlaceholder as OrderReview,
  ScreenPlaceholder as Pix,
} from '@/components/ScreenPlaceholder/ScreenPlaceholder';
