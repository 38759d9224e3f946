/*
 * Picks a file in the browser, and loads its content only when `read` is called.
 */
import { getDocumentAsync } from 'expo-document-picker';
import type { PickFile } from './types';

const read = (file: Blob) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.onerror = () => reject(reader.error);
    // Drops the data URL's prefix up to the first comma: `data:text/plain;base64,SGk=` leaves
    // `SGk=`.
    reader.onload = () => resolve(String(reader.result).replace(/^.*?,/, ''));
    reader.readAsDataURL(file);
  });

export const pickFile: PickFile = async (type) => {
  const { assets } = await getDocumentAsync({ type, base64: false });
  const file = assets?.[0]?.file;
  return file ? { name: file.name, size: file.size, read: () => read(file) } : null;
};
