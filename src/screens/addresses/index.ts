/*
 * Exposes both address screens, loaded together by one dynamic import.
 */
import { lazyScreen } from '@/components/Deferred/lazyScreen';

const load = () => import('./screens');

export const Addresses = {
  AddressForm: lazyScreen(load, 'AddressForm'),
  MyAddresses: lazyScreen(load, 'MyAddresses'),
};
