export {
  ScreenPlaceholder as AddressForm,
  ScreenPlaceholder as MyAddresses,
} from '@/components/ScreenPlaceholder/ScreenPlaceholder';
