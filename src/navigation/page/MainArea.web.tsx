import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, type ReactElement } from 'react';
import { View } from 'react-native';

/** Takes the focus when its screen shows, so that the next Tab key lands in it. */
export function MainArea({ children }: { children: ReactElement }) {
  const area = useRef<View>(null);
  const isFocused = useIsFocused();
  useEffect(() => {
    // Unless a field of the screen has it already, or a dialog that is about to give it back.
    if (isFocused && document.activeElement === document.body) area.current?.focus();
  }, [isFocused]);
  return (
    <View ref={area} role="main" tabIndex={-1} style={{ flex: 1, outlineWidth: 0 }}>
      {children}
    </View>
  );
}
