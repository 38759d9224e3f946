import type { PickedFile } from '@/platform/files/types';

export interface Attachment {
  name: string;
  base64: string;
}

export const attachmentTypes = ['image/png', 'image/jpeg', 'application/pdf'];

/** How their content begins, in Base64: a name or a MIME type can say anything. */
const beginnings = ['iVBORw0KGgo', '/9j/', 'JVBERi0'];

const LARGEST = 25 * 1024 * 1024;

const sizeOf = (base64: string) => (base64.length / 4) * 3 - (/=*$/.exec(base64.slice(-2))?.[0].length ?? 0);

/** The picked file as the back end takes it, or the text's key that says why it can't be sent. */
export async function attach({ name, size = 0, read }: PickedFile) {
  const tooLarge = 'screen.store_forms.form.attachment.validation.max';
  if (size > LARGEST) return tooLarge;
  const content = await read();
  if (sizeOf(content) > LARGEST) return tooLarge;
  if (!beginnings.some((beginning) => content.startsWith(beginning)))
    return 'screen.store_forms.form.attachment.validation.extension';
  // Some systems give the whole path, which is nobody's business.
  const attachment: Attachment = { name: name.replace(/^.*[/\\]/, ''), base64: `data:image;base64,${content}` };
  return attachment;
}
