import { useEffect, useState } from 'react';
import { keyboard } from '@/platform/keyboard';
import type { KeyboardWatchOptions } from '@/platform/keyboard/types';

/** Whether the on-screen keyboard is shown. Buttons that depend on it belong in a view with `keyboard.keepsFocus`. */
export function useKeyboardVisibility({ useDidShow: didShow, useDidHide: didHide }: KeyboardWatchOptions = {}) {
  const [visible, setVisible] = useState(false);

  useEffect(() => keyboard.watch(setVisible, { useDidShow: didShow, useDidHide: didHide }), [didShow, didHide]);

  const dismiss = () => {
    keyboard.dismiss();
    setVisible(false);
  };

  return { visible, dismiss };
}
