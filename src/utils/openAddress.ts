import { Linking } from 'react-native';

const allowed = new Set([
  ...['https', 'http', 'tel', 'mailto', 'whatsapp'],
  // Maps
  ...['geo', 'google.navigation', 'maps', 'comgooglemaps', 'waze'],
  // Stores of apps
  ...['market', 'itms', 'itms-apps', 'itms-appss'],
]);

/** Hands an address to the device. The one way out of the app: addresses come from the back end and from messages too. */
export async function openAddress(address: string) {
  const [, scheme] = /^([a-z][a-z\d+.-]*):/i.exec(address) ?? [];
  if (!scheme || !allowed.has(scheme.toLowerCase())) return console.warn('Address refused:', address);
  try {
    await Linking.openURL(address);
  } catch (error) {
    console.warn('Address not opened:', address, error);
  }
}
