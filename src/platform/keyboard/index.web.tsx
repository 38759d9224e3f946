import { ScrollView, type ViewProps } from 'react-native';
import type { FormScrollViewProps, Keyboard, KeyboardProvider as Provider } from './types';

export { KeyboardAvoidingView } from 'react-native';

/** Browsers scroll a focused field into view by themselves. */
export const KeyboardProvider: Provider = ({ children }) => children;

export const FormScrollView = ({ keyboardGap: _, ...props }: FormScrollViewProps) => <ScrollView {...props} />;

const isField = (target: EventTarget | null): target is HTMLElement =>
  target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement;

/** Browsers don't report their on-screen keyboard: it counts as shown while a field has the focus. */
export const keyboard: Keyboard = {
  watch(onChange) {
    const onFocus = ({ target }: FocusEvent) => onChange(isField(target));
    const onBlur = ({ relatedTarget }: FocusEvent) => onChange(isField(relatedTarget));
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
