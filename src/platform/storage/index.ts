import { Paths } from 'expo-file-system';
import { Platform } from 'react-native';
import { createMMKV, type MMKV } from 'react-native-mmkv';
import type { KeyValueStore } from './types';

const over = (store: MMKV): KeyValueStore => ({
  get: (key) => store.getString(key) ?? null,
  set(key, text) {
    try {
      store.set(key, text);
    } catch (problem) {
      // On a full phone. What was saved before stays.
      console.log('Not saved:', key, problem);
    }
  },
  remove(key) {
    // MMKV leaves a removed text in its file until the file is trimmed.
    if (store.remove(key)) store.trim();
  },
});

export const storage = over(createMMKV());

const inCachesFolder = (name: string) => decodeURIComponent(Paths.join(Paths.cache, name)).replace('file://', '');

/** An iPhone's backup may lie on a computer, unencrypted. It leaves the caches folder out. */
export const cacheStorage =
  Platform.OS === 'ios' ? over(createMMKV({ id: 'cache', path: inCachesFolder('mmkv') })) : storage;
