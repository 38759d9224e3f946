import { Paths } from 'expo-file-system';
import { Platform } from 'react-native';
import { createMMKV, type MMKV } from 'react-native-mmkv';
import type { KeyValueStore } from './types';

const toKeyValueStore = (mmkv: MMKV): KeyValueStore => ({
  get: (key) => mmkv.getString(key) ?? null,
  set(key, text) {
    try {
      mmkv.set(key, text);
    } catch (error) {
      // The phone is full. The value that was saved before stays.
      console.log('Not saved:', key, error);
    }
  },
  remove(key) {
    // MMKV leaves a removed value in its file until the file is trimmed.
    if (mmkv.remove(key)) mmkv.trim();
  },
});

export const storage = toKeyValueStore(createMMKV());

const inCachesFolder = (name: string) => decodeURIComponent(Paths.join(Paths.cache, name)).replace('file://', '');

/** An iPhone's backup may be stored on a computer, unencrypted. It doesn't include the caches folder. */
export const cacheStorage =
  Platform.OS === 'ios' ? toKeyValueStore(createMMKV({ id: 'cache', path: inCachesFolder('mmkv') })) : storage;
