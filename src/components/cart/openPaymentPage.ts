import { endpoint } from '@/client/endpoint';
import { openUrl } from '@/utils/openUrl';

const originOf = (address: string) => /^https?:\/\/[^/?#\\]+/i.exec(address)?.[0].toLowerCase();

/** Opens a payment page, but only over https or from the back end itself. Resolves with whether it opened. */
export async function openPaymentPage(address: string) {
  const origin = originOf(address);
  const own = originOf(endpoint()) ?? globalThis.location?.origin;
  return origin !== undefined && (origin.startsWith('https:') || origin === own) && openUrl(address);
}
