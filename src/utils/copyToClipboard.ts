import { writeClipboard } from '@/platform/clipboard';

/** Rejects when the text didn't get there. */
export async function copyToClipboard(text: string) {
  if (!(await writeClipboard(text))) throw new Error('The clipboard refused the text');
}
