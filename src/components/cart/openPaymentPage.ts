import { endpoint } from '@/client/endpoint';
import { openUrl } from '@/utils/openUrl';

const originOf = (url: string) => /^https?:\/\/[^/?#\\]+/i.exec(url)?.[0].toLowerCase();

/** Opens a payment page, but only over https or from the back end itself. Resolves with whether it opened. */
export async function openPaymentPage(url: string) {
  const origin = originOf(url);
  const ownOrigin = originOf(endpoint()) ?? globalThis.location?.origin;
  return origin !== undefined && (origin.startsWith('https:') || origin === ownOrigin) && openUrl(url);
}
