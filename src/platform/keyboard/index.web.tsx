import { ScrollView, type ViewProps } from 'react-native';
import type { FormScrollViewProps, Keyboard, KeyboardProvider as Provider } from './types';

export { KeyboardAvoidingView } from 'react-native';

/** Browsers bring a field into view by themselves. */
export const KeyboardProvider: Provider = ({ children }) => children;

export const FormScrollView = ({ keyboardGap: _, ...props }: FormScrollViewProps) => <ScrollView {...props} />;

const isField = (target: EventTarget | null): target is HTMLElement =>
  target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement;

/** Browsers don't tell of their keyboard: a field that has the focus counts as one that shows. */
export const keyboard: Keyboard = {
  watch(tell) {
    const onFocus = ({ target }: FocusEvent) => tell(isField(target));
    const onBlur = ({ relatedTarget }: FocusEvent) => tell(isField(relatedTarget));
    document.addEventListener('focusin', onFocus);
    document.addEventListener('focusout', onBlur);
    return () => {
      document.removeEventListener('focusin', onFocus);
      document.removeEventListener('focusout', onBlur);
    };
  },
  dismiss() {
    if (isField(document.activeElement)) document.activeElement.blur();
  },
  keepsFocus: { onMouseDown: (event: MouseEvent) => event.preventDefault() } as ViewProps,
};
