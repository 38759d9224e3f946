import { NavigationRouteContext, useIsFocused } from '@react-navigation/native';
import { use, type PropsWithChildren } from 'react';

const InScreen = ({ children }: PropsWithChildren) => (useIsFocused() ? children : null);

/** Shows its children while their screen shows. Beside the screens they stay. */
export const WhileFocused = ({ children }: PropsWithChildren) =>
  use(NavigationRouteContext) ? <InScreen>{children}</InScreen> : children;
