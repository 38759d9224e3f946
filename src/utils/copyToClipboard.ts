import { writeClipboard } from '@/platform/clipboard';

/** Copies a text, and rejects if that fails. */
export async function copyToClipboard(text: string) {
  if (!(await writeClipboard(text))) throw new Error('The text could not be copied');
}
