import { storage } from '@/platform/storage';
import { makeVarPersisted } from './persistedVariables';

describe('a persisted variable', () => {
  const isString = (value: unknown) => typeof value === 'string';

  test('is restored at once, and removed from storage when set to null', () => {
    makeVarPersisted<string | null>('choice', null, isString)('a');
    const later = makeVarPersisted<string | null>('choice', null, isString);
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

  test.each(['{', '7', '{"a":1}', ''])('has its default value if %j is saved', (text) => {
    storage.set('choice', text);
    expect(makeVarPersisted('choice', 'default', isString)()).toBe('default');
  });
});
