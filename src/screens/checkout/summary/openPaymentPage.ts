import { endpoint } from '@/client/endpoint';
import { openAddress } from '@/utils/openAddress';

const originOf = (address: string) => /^https?:\/\/[^/?#\\]+/i.exec(address)?.[0].toLowerCase();

/** A bank's page opens only over https, or from the back end itself. */
export function openPaymentPage(address: string) {
  const origin = originOf(address);
  const own = originOf(endpoint()) ?? globalThis.location?.origin;
  if (origin && (origin.startsWith('https:') || origin === own)) void openAddress(address);
}
