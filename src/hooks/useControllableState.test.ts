/*
 * Mounts the hook with a mocked `onChange` and drives it through two small functions, one that
 * reads the current value and one that sets it inside `act`. The tests cover both modes.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useControllableState } from './useControllableState';

const start = (props: { prop?: string | null; defaultProp?: string }) => {
  const onChange = jest.fn();
  return renderHook(() => useControllableState<string | null>({ ...props, onChange })).then(({ result }) => ({
    onChange,
    value: () => result.current[0],
    set: (next: Parameters<(typeof result.current)[1]>[0]) => act(() => result.current[1](next)),
  }));
};

test('controlled, it calls `onChange` with the new value, but keeps the value of `prop`', async () => {
  const { onChange, value, set } = await start({ prop: 'A' });
  await set('A');
  await set('B');
  // The updater gets 'A', still the value of `prop`, and not the 'B' reported before: hence 'AC'.
  // Setting 'A' reported nothing.
  await set((current) => `${current}C`);
  expect(onChange.mock.calls).toEqual([['B'], ['AC']]);
  expect(value()).toBe('A');
  // Null counts as controlled; only undefined would let `defaultProp` in.
  expect((await start({ prop: null, defaultProp: 'A' })).value()).toBeNull();
});

test('uncontrolled, it has its own state and reports each change, but not the initial value', async () => {
  const { onChange, value, set } = await start({ defaultProp: 'A' });
  expect(onChange).not.toHaveBeenCalled();
  await set((current) => `${current}B`);
  await set('AB');
  expect(value()).toBe('AB');
  expect(onChange.mock.calls).toEqual([['AB']]);
});
