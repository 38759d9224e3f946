import { endpoint } from '@/client/endpoint';
import { openAddress } from '@/utils/openAddress';

const originOf = (address: string) => /^https?:\/\/[^/?#\\]+/i.exec(address)?.[0].toLowerCase();

/** A bank's page opens only over https, or from the back end itself. Tells whether it did. */
export async function openPaymentPage(address: string) {
  const origin = originOf(address);
  const own = originOf(endpoint()) ?? globalThis.location?.origin;
  return origin !== undefined && (origin.startsWith('https:') || origin === own) && openAddress(address);
}
