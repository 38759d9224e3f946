import { Keyboard } from 'react-native';

/** Only if it's visible: in browsers it would blur the field that was just focused. */
export const hideKeyboard = () => {
  if (Keyboard.isVisible()) Keyboard.dismiss();
};
