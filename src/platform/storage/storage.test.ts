/*
 * Checks that a write which throws inside MMKV neither reaches the caller of `storage.set` nor
 * replaces the earlier value.
 */
import { createMMKV } from 'react-native-mmkv';
import { storage } from '.';

test('a full phone keeps the saved value, and writing does not throw', () => {
  storage.set('key', 'before');
  const write = jest.spyOn(createMMKV(), 'set').mockImplementation(() => {
    throw new Error('Failed to set value for key "key"!');
  });
  storage.set('key', 'after');
  write.mockRestore();
  expect(storage.get('key')).toBe('before');
});
