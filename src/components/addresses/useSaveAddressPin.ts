import type { LatLng } from '@/utils/geo';
import { useUpdateAddress } from './useUpdateAddress';

/** Saves the confirmed pin of an address. Resolves with false if that failed, after telling the shopper. */
export function useSaveAddressPin() {
  const updateAddress = useUpdateAddress();
  return (id: string, { lat, lng }: LatLng) => updateAddress({ id, coordinates: { lat, lng } });
}
