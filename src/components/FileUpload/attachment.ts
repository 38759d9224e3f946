import type { PickedFile } from '@/platform/files/types';

export interface Attachment {
  name: string;
  base64: string;
}

export const attachmentTypes = ['image/png', 'image/jpeg', 'application/pdf'];

/** The first bytes of these types in Base64: file names and MIME types can't be trusted. */
const signatures = ['iVBORw0KGgo', '/9j/', 'JVBERi0'];

const MAX_SIZE = 25 * 1024 * 1024;

const sizeOf = (base64: string) => (base64.length / 4) * 3 - (/=*$/.exec(base64.slice(-2))?.[0].length ?? 0);

/** Converts a picked file for the back end. If it can't be sent, returns the translation key of the reason. */
export async function attach({ name, size = 0, read }: PickedFile) {
  const tooLarge = 'screen.store_forms.form.attachment.validation.max';
  if (size > MAX_SIZE) return tooLarge;
  const content = await read();
  if (sizeOf(content) > MAX_SIZE) return tooLarge;
  if (!signatures.some((signature) => content.startsWith(signature)))
    return 'screen.store_forms.form.attachment.validation.extension';
  // Some systems give the whole path, which is private.
  const attachment: Attachment = { name: name.replace(/^.*[/\\]/, ''), base64: `data:image;base64,${content}` };
  return attachment;
}
