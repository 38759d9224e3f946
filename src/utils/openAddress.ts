import { Linking } from 'react-native';

/** They run code, read the device's files or start parts of other apps. */
const dangerous = new Set(['javascript', 'vbscript', 'data', 'blob', 'file', 'content', 'intent']);

/**
 * Hands an address to the device and tells whether it took it. The one way out of the app: addresses come from the back
 * end and from messages too.
 */
export async function openAddress(address: string): Promise<boolean> {
  const [, scheme] = /^([a-z][a-z\d+.-]*):/i.exec(address) ?? [];
  if (!scheme || dangerous.has(scheme.toLowerCase())) {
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
