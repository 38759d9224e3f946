import { endpoint } from '@/client/endpoint';

function parse(text: string, base?: string) {
  try {
    return new URL(text, base);
  } catch {
    return undefined;
  }
}

/**
 * Returns the absolute URL if the app may show it in its web view: an https page, or any page of the app's own back
 * end, since the sandbox has no certificate and gives its pages as paths.
 */
export function pageUrl(text: string, backEnd = parse(endpoint(), globalThis.location?.href)) {
  const url = parse(text, text.startsWith('/') ? backEnd?.href : undefined);
  const isAllowed = url?.protocol === 'https:' || (url?.protocol === 'http:' && url.origin === backEnd?.origin);
  return isAllowed ? url.href : undefined;
}
