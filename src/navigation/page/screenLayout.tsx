import { useNavigationState } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ReactElement } from 'react';
import { Platform } from 'react-native';
import { CustomStatusBar, HeaderInkContext } from '@/components/CustomStatusBar/CustomStatusBar';
import { ErrorBoundary } from '@/components/ErrorBoundary/ErrorBoundary';
import { useConfig } from '@/navigation/router/RouterContext';
import { routeNamed } from '@/navigation/routerMap';
import { readTag } from '@/utils/readTag';
import { InBrand } from './InBrand';
import { MainArea } from './MainArea';

const appName = readTag('APP_NAME') ?? undefined;

interface ScreenLayoutProps {
  route: { key: string; name: string; params?: object };
  options: NativeStackNavigationOptions;
  children: ReactElement;
}

/** An iPhone shows a modal, and what opens from it, as a sheet: the system's bar stands above it, on black. */
const useIsSheet = (key: string) =>
  useNavigationState(({ routes }) => {
    const upToHere = routes.slice(0, routes.findIndex((route) => route.key === key) + 1);
    // The first screen fills the window in any case.
    return upToHere.length > 1 && upToHere.some(({ name }) => routeNamed(name)?.showAsModal);
  }) && Platform.OS === 'ios';

/** A screen that can't be shown yet asks the back end for nothing while the shopper is on the way to another. */
function Gate({ route, options, children }: ScreenLayoutProps) {
  const { detourFrom } = useConfig();
  const isSheet = useIsSheet(route.key);
  if (detourFrom(route.name)) return <></>;
  // The tabs are no screen of their own.
  if (route.name === 'tab_menu') return children;
  const { flagId } = (route.params ?? {}) as { flagId?: string };
  const { title, headerShown, headerTintColor } = options;
  const ink = isSheet ? 'white' : headerShown ? headerTintColor : undefined;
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
