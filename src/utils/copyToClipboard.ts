import { writeClipboard } from '@/platform/clipboard';

/** Rejects if the text couldn't be copied. */
export async function copyToClipboard(text: string) {
  if (!(await writeClipboard(text))) throw new Error('The text could not be copied');
}
