import { getDocumentAsync } from 'expo-document-picker';
import { File } from 'expo-file-system';
import type { PickFile } from './types';

export const pickFile: PickFile = async (type) => {
  const { assets } = await getDocumentAsync({ type });
  const picked = assets?.[0];
  if (!picked) return null;
  // The picker returns a copy, which is deleted once it has been read.
  const copy = new File(picked.uri);
  return {
    name: picked.name,
    size: picked.size ?? (copy.size || undefined),
    read: () => copy.base64().finally(() => copy.delete()),
  };
};
