import { useEffect, useState } from 'react';
import { keyboard } from '@/platform/keyboard';
import type { KeyboardWatchOptions } from '@/platform/keyboard/types';

/** Whether the on-screen keyboard is shown. Buttons that depend on it belong in a view with `keyboard.keepsFocus`. */
export function useKeyboardVisibility({ useDidShow: onceShown, useDidHide: onceHidden }: KeyboardWatchOptions = {}) {
  const [visible, setVisible] = useState(false);

  useEffect(
    () => keyboard.watch(setVisible, { useDidShow: onceShown, useDidHide: onceHidden }),
    [onceShown, onceHidden],
  );

  const dismiss = () => {
    keyboard.dismiss();
    setVisible(false);
  };

  return { visible, dismiss };
}
