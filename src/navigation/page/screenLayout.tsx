import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ReactElement } from 'react';
import { CustomStatusBar, HeaderTextColorContext } from '@/components/CustomStatusBar/CustomStatusBar';
import { ErrorBoundary } from '@/components/ErrorBoundary/ErrorBoundary';
import { useConfig } from '@/navigation/router/RouterContext';
import { readTag } from '@/utils/readTag';
import { BrandedScreen } from './BrandedScreen';
import { MainArea } from './MainArea';

const appName = readTag('APP_NAME') ?? undefined;

interface ScreenLayoutProps {
  route: { name: string; params?: object };
  options: NativeStackNavigationOptions;
  children: ReactElement;
}

/** Renders nothing, and so requests nothing, while the shopper is being redirected to another screen. */
function Gate({ route, options, children }: ScreenLayoutProps) {
  const { redirectFrom } = useConfig();
  if (redirectFrom(route.name)) return <></>;
  // The tab navigator isn't a screen itself.
  if (route.name === 'tab_menu') return children;
  const { flagId } = (route.params ?? {}) as { flagId?: string };
  const { title, headerShown, headerTintColor } = options;
  const textColor = headerShown ? headerTintColor : undefined;
  return (
    <HeaderTextColorContext value={textColor}>
      {textColor && <CustomStatusBar />}
      <MainArea heading={headerShown && title ? undefined : title || appName}>
        <ErrorBoundary>
          {flagId ? (
            <BrandedScreen flagId={flagId} name={route.name}>
              {children}
            </BrandedScreen>
          ) : (
            children
          )}
        </ErrorBoundary>
      </MainArea>
    </HeaderTextColorContext>
  );
}

/** Navigators call this as a plain function, so the hooks are in `Gate`. */
export const screenLayout = ({ route, options, children }: ScreenLayoutProps) => (
  <Gate route={route} options={options}>
    {children}
  </Gate>
);
