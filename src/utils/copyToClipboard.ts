import { setStringAsync } from 'expo-clipboard';

export async function copyToClipboard(text: string) {
  await setStringAsync(text);
}
