/*
 * Supplies a navigation object through React Navigation's own context, so that components can
 * navigate without a navigator. Calls that would change the screen end in showCall, which prints
 * their arguments as JSON.
 */
import { NavigationContext } from '@react-navigation/native';
import { type ContextType, type ReactNode } from 'react';
import { snackBarList } from '@/hooks/snackBarList';

const showCall = (...values: unknown[]) =>
  snackBarList.show({
    id: 'navigation',
    kind: 'info',
    message: values.map((value) => JSON.stringify(value)).join(' '),
  });

/** Stories don't navigate: a snack bar shows where the app would go. */
const navigation = {
  navigate: (route: string, params: object) => showCall(route, params),
  dispatch: (action: { payload?: object }) => showCall(action.payload),
  goBack: () => showCall('back'),
  setOptions: () => {},
  // Returns a function, because callers expect one for unsubscribing.
  addListener: () => () => {},
  isFocused: () => true,
  canGoBack: () => true,
  getParent: () => undefined,
};

export const Navigation = ({ children }: { children: ReactNode }) => (
  <NavigationContext value={navigation as unknown as ContextType<typeof NavigationContext>}>
    {children}
  </NavigationContext>
);
