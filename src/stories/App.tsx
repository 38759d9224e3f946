/*
 * Wraps the catalogue in the app's providers and picks the page from the story route. A path is a
 * component's name, optionally followed by a slash and a state: an unknown name gives the list, a
 * name alone the component's page, and a name with a state a single story.
 */
import { Suspense, useEffect } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { REFRESH_ACCESS_TOKEN_MUTATION } from '@/api';
import { GraphClientProvider } from '@/client/GraphClientProvider';
import { selectedFlagIdReactiveVar } from '@/client/local/persistedVariables';
import { BottomSheetProvider } from '@/components/BottomSheet/BottomSheetProvider';
import { SafeAreaView } from '@/components/SafeAreaView/SafeAreaView';
import { SnackBars } from '@/components/SnackBars/SnackBars';
import { AppProvider } from '@/state/app/AppProvider';
import { ConnectionProvider } from '@/state/connection/ConnectionProvider';
import { ThemeProvider } from '@/theme';
import { AllStories } from './AllStories';
import { ComponentPage } from './ComponentPage';
import { Header } from './Header';
import { Navigation } from './Navigation';
import { useStoryRoute } from './storyRoute';
import { componentNames } from './stories';
import { StoryErrorBoundary } from './StoryErrorBoundary';
import { StoryPage } from './StoryPage';

/**
 * Replaces the app's export of this name (metro.config.js): shows the kit's components in all their states, with the
 * same back end.
 */
export function HeadlessCheck() {
  // Page has to be inside Navigation, whose calls are reported through snackBarList; hence the
  // SnackBars beside it.
  return (
    <SafeAreaProvider>
      <ConnectionProvider>
        <GraphClientProvider refreshOperation={REFRESH_ACCESS_TOKEN_MUTATION}>
          <AppProvider hideFakeSplash={() => {}}>
            <ThemeProvider>
              <Navigation>
                <BottomSheetProvider>
                  <Page />
                </BottomSheetProvider>
              </Navigation>
              <SnackBars />
            </ThemeProvider>
          </AppProvider>
        </GraphClientProvider>
      </ConnectionProvider>
    </SafeAreaProvider>
  );
}

function Page() {
  const { path, flagId } = useStoryRoute();
  // "Button/primary" gives the name "Button" and the state "primary"; an empty path gives an empty
  // name.
  const [name = '', state] = path.split('/');

  useEffect(() => {
    // Without a flag in the route this writes null, so that an earlier choice doesn't linger.
    selectedFlagIdReactiveVar(flagId ?? null);
  }, [flagId]);

  // The key gives every path a fresh error boundary; otherwise one story's error would stay on
  // screen for the next. Suspense covers the time in which the pages wait for their stories.
  return (
    <SafeAreaView>
      {componentNames.includes(name) ? (
        <StoryErrorBoundary key={path}>
          <Suspense fallback={<Header parent="" title={`${name}: loading…`} />}>
            {state ? <StoryPage path={path} /> : <ComponentPage name={name} />}
          </Suspense>
        </StoryErrorBoundary>
      ) : (
        <AllStories />
      )}
    </SafeAreaView>
  );
}
