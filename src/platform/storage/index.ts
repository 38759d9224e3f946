import { createMMKV } from 'react-native-mmkv';
import type { KeyValueStore } from './types';

const store = createMMKV();

export const storage: KeyValueStore = {
  get: (key) => store.getString(key) ?? null,
  set: (key, text) => store.set(key, text),
  remove: (key) => void store.remove(key),
};
