/*
 * Tests `makeVarPersisted` by creating a second variable with the same key, as a new run would,
 * and by looking at the stored text.
 */
import { storage } from '@/platform/storage';
import { makeVarPersisted } from './persistedVariables';

describe('a persisted variable', () => {
  const isString = (value: unknown) => typeof value === 'string';

  test('is restored at once, and removed from storage when set to null', () => {
    makeVarPersisted<string | null>('choice', null, isString)('a');
    const restored = makeVarPersisted<string | null>('choice', null, isString);
    expect(restored()).toBe('a');
    restored(null);
    expect(storage.get('choice')).toBeNull();
    restored('b');
    // A listener of `onNextChange` is called only once, so 'c' is stored only if `save` has
    // registered itself again after 'b'.
    restored('c');
    expect(storage.get('choice')).toBe('"c"');
  });

  test('saves its default at the first start', () => {
    makeVarPersisted('list', [], Array.isArray);
    expect(storage.get('list')).toBe('[]');
  });

  // '{' doesn't parse, while '7' parses but isn't a string: both ways must lead to the default.
  test.each(['{', '7', '{"a":1}', ''])('has its default value if %j is saved', (text) => {
    storage.set('choice', text);
    expect(makeVarPersisted('choice', 'default', isString)()).toBe('default');
  });
});
