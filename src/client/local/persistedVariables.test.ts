import { storage } from '@/platform/storage';
import { makeVarPersisted } from './persistedVariables';

describe('a choice that outlives the app', () => {
  const isText = (value: unknown) => typeof value === 'string';

  test('is back at once, and gone when it is unset', () => {
    makeVarPersisted<string | null>('choice', null, isText)('a');
    const later = makeVarPersisted<string | null>('choice', null, isText);
    expect(later()).toBe('a');
    later(null);
    expect(storage.get('choice')).toBeNull();
    later('b');
    later('c');
    expect(storage.get('choice')).toBe('"c"');
  });

  test('is saved as its default at the first start', () => {
    makeVarPersisted('list', [], Array.isArray);
    expect(storage.get('list')).toBe('[]');
  });

  test.each(['{', '7', '{"a":1}', ''])('reads as its default when %j is saved', (text) => {
    storage.set('choice', text);
    expect(makeVarPersisted('choice', 'default', isText)()).toBe('default');
  });
});
