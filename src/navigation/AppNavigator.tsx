import { NavigationContainer } from '@react-navigation/native';
import { useState } from 'react';
import { BottomSheetProvider } from '@/components/BottomSheet/BottomSheetProvider';
import { useSelectedUnit } from '@/hooks/useSelectedUnit';
import { DrawerNavigator } from './drawer/DrawerNavigator';
import { linksBy } from './links';
import { navigationRef } from './navigationRef';
import { useConfig } from './router/RouterContext';
import { RouterProvider } from './router/RouterProvider';

const documentTitle = {
  formatter: (options?: { title?: string }) => (options?.title ? `${options.title} - Vostrel Deck` : 'Vostrel Deck'),
};

/** Everything that moves: the screens, the ways between them, and what they share. */
export const AppNavigator = () => (
  <RouterProvider>
    <RouterComponent />
  </RouterProvider>
);

function RouterComponent() {
  const { initialRoute, onReady, onChange } = useConfig();
  const [unit] = useSelectedUnit();
  const [isStarted, setIsStarted] = useState(false);
  // The link that starts the app is read once, so the retailer must be known by then. Later the frame stays.
  if (initialRoute && !isStarted) setIsStarted(true);
  if (!isStarted) return null;

  const mayFollow = () =>
    Boolean(initialRoute && unit) && initialRoute !== 'how_app_works' && initialRoute !== 'unavaliable';
  return (
    <NavigationContainer
      ref={navigationRef}
      linking={linksBy({ mayFollow, onFollow: () => {} })}
      documentTitle={documentTitle}
      onReady={onReady}
      onStateChange={onChange}
      onUnhandledAction={(action) => console.log('UnhandledNavigation: ', action)}
    >
      <BottomSheetProvider>
        <DrawerNavigator />
      </BottomSheetProvider>
    </NavigationContainer>
  );
}
