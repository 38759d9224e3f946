/*
 * Uses the browser's share sheet if it has one, and the clipboard otherwise.
 */
import { copyToClipboard } from '@/utils/copyToClipboard';
import { CLIPBOARD, type Share } from './types';

export { CLIPBOARD } from './types';

export const share: Share = async ({ message, url }) => {
  const text = `${message} ${url}`.trim();
  if (!navigator.share) {
    await copyToClipboard(text);
    return CLIPBOARD;
  }
  return navigator.share({ text }).then(
    () => 'others',
    (error) => {
      // Closing the sheet rejects, too; other errors reach the caller.
      if (error.name === 'AbortError') return null;
      throw error;
    },
  );
};
