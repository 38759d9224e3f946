import { NavigationContext } from '@react-navigation/native';
import { type ContextType, type ReactNode } from 'react';
import { snackBarList } from '@/hooks/snackBarList';

const tell = (...way: unknown[]) =>
  snackBarList.show({ id: 'navigation', kind: 'info', message: way.map((part) => JSON.stringify(part)).join(' ') });

/** Stories lead nowhere: a message tells where the app would go. */
const navigation = {
  navigate: (route: string, params: object) => tell(route, params),
  dispatch: (action: { payload?: object }) => tell(action.payload),
  goBack: () => tell('back'),
  setOptions: () => {},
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
