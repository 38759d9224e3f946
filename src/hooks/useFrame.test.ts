/*
 * Renders the hook with a fake view in place of a real layout and compares the frame that it
 * returns on each platform.
 */
import { renderHook } from '@testing-library/react-native';
import { Platform, type View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useFrame } from './useFrame';

/**
 * Answers synchronously, in the order x, y, width, height, so the frame is there once `renderHook`
 * resolves.
 */
const measureInWindow: View['measureInWindow'] = (tell) => tell(10, 100, 48, 48);
const view = { current: { measureInWindow } as View };

test.each([
  ['ios', 100],
  ['android', 124],
] as const)('on %s a view below a status bar of 24 stands at %d', async (os, y) => {
  jest.replaceProperty(Platform, 'OS', os);
  jest.mocked(useSafeAreaInsets).mockReturnValue({ top: 24, right: 0, bottom: 0, left: 0 });
  const { result } = await renderHook(() => useFrame(view));
  expect(result.current).toEqual({ x: 10, y, width: 48, height: 48 });
});
