import type { ReactElement } from 'react';
import { ErrorBoundary } from '@/components/ErrorBoundary/ErrorBoundary';
import { useConfig } from '@/navigation/router/RouterContext';
import { readTag } from '@/utils/readTag';
import { MainArea } from './MainArea';

const appName = readTag('APP_NAME') ?? undefined;

interface ScreenLayoutProps {
  route: { name: string };
  options: { title?: string; headerShown?: boolean };
  children: ReactElement;
}

/** A screen that can't be shown yet asks the back end for nothing while the shopper is on the way to another. */
function Gate({ route, options: { title, headerShown }, children }: ScreenLayoutProps) {
  const { detourFrom } = useConfig();
  if (detourFrom(route.name)) return <></>;
  // The tabs are no screen of their own.
  return route.name === 'tab_menu' ? (
    children
  ) : (
    <MainArea heading={headerShown && title ? undefined : title || appName}>
      <ErrorBoundary>{children}</ErrorBoundary>
    </MainArea>
  );
}

/** For a navigator, which calls it as a plain function. */
export const screenLayout = ({ route, options, children }: ScreenLayoutProps) => (
  <Gate route={route} options={options}>
    {children}
  </Gate>
);
