import type { LatLng } from '@/utils/geo';
import { useUpdateAddress } from './useUpdateAddress';

/** Stores the confirmed pin of a saved address. False when that failed, which the shopper has been told. */
export function useSaveAddressPin() {
  const updateAddress = useUpdateAddress();
  return (id: string, { lat, lng }: LatLng) => updateAddress({ id, coordinates: { lat, lng } });
}
