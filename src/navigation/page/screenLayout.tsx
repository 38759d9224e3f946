import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ReactElement } from 'react';
import { CustomStatusBar, HeaderInkContext } from '@/components/CustomStatusBar/CustomStatusBar';
import { ErrorBoundary } from '@/components/ErrorBoundary/ErrorBoundary';
import { useConfig } from '@/navigation/router/RouterContext';
import { readTag } from '@/utils/readTag';
import { InBrand } from './InBrand';
import { MainArea } from './MainArea';

const appName = readTag('APP_NAME') ?? undefined;

interface ScreenLayoutProps {
  route: { name: string; params?: object };
  options: NativeStackNavigationOptions;
  children: ReactElement;
}

/** A screen that can't be shown yet asks the back end for nothing while the shopper is on the way to another. */
function Gate({ route, options, children }: ScreenLayoutProps) {
  const { detourFrom } = useConfig();
  if (detourFrom(route.name)) return <></>;
  // The tabs are no screen of their own.
  if (route.name === 'tab_menu') return children;
  const { flagId } = (route.params ?? {}) as { flagId?: string };
  const { title, headerShown, headerTintColor } = options;
  const ink = headerShown ? headerTintColor : undefined;
  return (
    <HeaderInkContext value={ink}>
      {ink && <CustomStatusBar />}
      <MainArea heading={headerShown && title ? undefined : title || appName}>
        <ErrorBoundary>
          {flagId ? (
            <InBrand flagId={flagId} name={route.name}>
              {children}
            </InBrand>
          ) : (
            children
          )}
        </ErrorBoundary>
      </MainArea>
    </HeaderInkContext>
  );
}

/** For a navigator, which calls it as a plain function. */
export const screenLayout = ({ route, options, children }: ScreenLayoutProps) => (
  <Gate route={route} options={options}>
    {children}
  </Gate>
);
