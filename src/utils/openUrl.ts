import { Linking } from 'react-native';

/** Schemes that run code, read the device's files or start parts of other apps. */
const dangerous = new Set(['javascript', 'vbscript', 'data', 'blob', 'file', 'content', 'intent']);

/**
 * Opens a URL outside the app, and resolves with whether the device accepted it. All URLs that open outside the app go
 * through here, because some come from the back end or from messages.
 */
export async function openUrl(url: string): Promise<boolean> {
  const [, scheme] = /^([a-z][a-z\d+.-]*):/i.exec(url) ?? [];
  if (!scheme || dangerous.has(scheme.toLowerCase())) {
    console.warn('URL refused, with the scheme:', scheme);
    return false;
  }
  try {
    await Linking.openURL(url);
    return true;
  } catch {
    // A URL may contain a secret, such as a shopper's pass, and the error quotes it.
    console.warn('URL not opened, with the scheme:', scheme);
    return false;
  }
}
