import { Linking } from 'react-native';

const allowed = new Set([
  ...['https', 'http', 'tel', 'mailto', 'whatsapp'],
  // Maps
  ...['geo', 'google.navigation', 'maps', 'comgooglemaps', 'waze'],
  // Stores of apps
  ...['market', 'itms', 'itms-apps', 'itms-appss'],
]);

/**
 * Hands an address to the device and tells whether it took it. The one way out of the app: addresses come from the back
 * end and from messages too.
 */
export async function openAddress(address: string): Promise<boolean> {
  const [, scheme] = /^([a-z][a-z\d+.-]*):/i.exec(address) ?? [];
  if (!scheme || !allowed.has(scheme.toLowerCase())) {
    console.warn('Address refused, of the scheme:', scheme);
    return false;
  }
  try {
    await Linking.openURL(address);
    return true;
  } catch {
    // An address may hold a secret, such as a shopper's pass, and the error quotes it.
    console.warn('Address not opened, of the scheme:', scheme);
    return false;
  }
}
