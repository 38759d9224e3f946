import { endpoint } from '@/client/endpoint';

function parse(text: string, base?: string) {
  try {
    return new URL(text, base);
  } catch {
    return undefined;
  }
}

/**
 * The whole address, if the app may show it inside itself: by https, or from its own back end, since the sandbox has no
 * certificate and names its pages by their path.
 */
export function pageAddress(text: string, backEnd = parse(endpoint(), globalThis.location?.href)) {
  const url = parse(text, text.startsWith('/') ? backEnd?.href : undefined);
  const isAllowed = url?.protocol === 'https:' || (url?.protocol === 'http:' && url.origin === backEnd?.origin);
  return isAllowed ? url.href : undefined;
}
