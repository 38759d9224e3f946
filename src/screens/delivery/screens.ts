export {
  ScreenPlaceholder as DeliveryType,
  ScreenPlaceholder as DeliveryMode,
  ScreenPlaceholder as SelectAddressScreen,
  ScreenPlaceholder as StoresComponent,
} from '@/components/ScreenPlaceholder/ScreenPlaceholder';
