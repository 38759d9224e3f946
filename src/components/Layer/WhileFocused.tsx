import { NavigationRouteContext, useIsFocused } from '@react-navigation/native';
import { use, type PropsWithChildren } from 'react';

const InScreen = ({ children }: PropsWithChildren) => (useIsFocused() ? children : null);

/** Renders its children only while their screen is focused; outside a screen, always. */
export const WhileFocused = ({ children }: PropsWithChildren) =>
  use(NavigationRouteContext) ? <InScreen>{children}</InScreen> : children;
