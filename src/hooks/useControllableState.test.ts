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

test('an owner hears what is wanted, and the value stays as the owner gives it', async () => {
  const { onChange, value, set } = await start({ prop: 'A' });
  await set('A');
  await set('B');
  await set((current) => `${current}C`);
  expect(onChange.mock.calls).toEqual([['B'], ['AC']]);
  expect(value()).toBe('A');
  expect((await start({ prop: null, defaultProp: 'A' })).value()).toBeNull();
});

test('without an owner it keeps its own state and tells of each change, not of the start', async () => {
  const { onChange, value, set } = await start({ defaultProp: 'A' });
  expect(onChange).not.toHaveBeenCalled();
  await set((current) => `${current}B`);
  await set('AB');
  expect(value()).toBe('AB');
  expect(onChange.mock.calls).toEqual([['AB']]);
});
