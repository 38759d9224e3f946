import { createMMKV } from 'react-native-mmkv';
import { storage } from '.';

test('a phone without room for more keeps what was saved, and the app goes on', () => {
  storage.set('key', 'before');
  const write = jest.spyOn(createMMKV(), 'set').mockImplementation(() => {
    throw new Error('Failed to set value for key "key"!');
  });
  storage.set('key', 'after');
  write.mockRestore();
  expect(storage.get('key')).toBe('before');
});
