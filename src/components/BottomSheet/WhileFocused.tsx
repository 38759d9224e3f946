import { NavigationRouteContext, useIsFocused } from '@react-navigation/native';
import { use, type PropsWithChildren } from 'react';

const InScreen = ({ children }: PropsWithChildren) => (useIsFocused() ? children : null);

/** A sheet lies above the whole app, so it goes while another screen covers its own. Beside the screens it stays. */
export const WhileFocused = ({ children }: PropsWithChildren) =>
  use(NavigationRouteContext) ? <InScreen>{children}</InScreen> : children;
