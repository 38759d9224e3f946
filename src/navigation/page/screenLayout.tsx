import type { ReactElement } from 'react';
import { ErrorBoundary } from '@/components/ErrorBoundary/ErrorBoundary';
import { useConfig } from '@/navigation/router/RouterContext';
import { MainArea } from './MainArea';

interface ScreenLayoutProps {
  route: { name: string };
  children: ReactElement;
}

/** A screen that can't be shown yet asks the back end for nothing while the shopper is on the way to another. */
function Gate({ route, children }: ScreenLayoutProps) {
  const { detourFrom } = useConfig();
  if (detourFrom(route.name)) return <></>;
  // The tabs are no screen of their own.
  return route.name === 'tab_menu' ? (
    children
  ) : (
    <MainArea>
      <ErrorBoundary>{children}</ErrorBoundary>
    </MainArea>
  );
}

/** For a navigator, which calls it as a plain function. */
export const screenLayout = ({ route, children }: ScreenLayoutProps) => <Gate route={route}>{children}</Gate>;
