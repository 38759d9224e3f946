/*
 * Copies text through Expo; any result but false counts as success.
 */
import { setStringAsync } from 'expo-clipboard';
import type { WriteClipboard } from './types';

export const writeClipboard: WriteClipboard = async (text) => (await setStringAsync(text)) !== false;
