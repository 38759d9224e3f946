import type { WriteClipboard } from './types';

/** For pages without HTTPS, which have no `navigator.clipboard`. */
function copyByCommand(text: string) {
  const fill = (event: ClipboardEvent) => {
    event.clipboardData?.setData('text/plain', text);
    event.preventDefault();
  };
  document.addEventListener('copy', fill);
  const isCopied = document.execCommand('copy');
  document.removeEventListener('copy', fill);
  return isCopied;
}

/** Doesn't use expo-clipboard, which always reports success in browsers. */
export const writeClipboard: WriteClipboard = async (text) =>
  navigator.clipboard
    ? navigator.clipboard.writeText(text).then(
        () => true,
        () => false,
      )
    : copyByCommand(text);
