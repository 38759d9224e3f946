import { Keyboard } from 'react-native';

/** Hides the keyboard if it's visible: in browsers, `dismiss` would otherwise blur the field that was just focused. */
export const hideKeyboard = () => {
  if (Keyboard.isVisible()) Keyboard.dismiss();
};
