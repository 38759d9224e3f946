/*
 * Sets up the app's providers and chooses between three pages by the current place. Its path is
 * compared first with the paths of single stories and then with the titles of components; if
 * neither matches, the list of all components is shown. The place's retailer goes into the
 * variable for the selected flag.
 */
import { useEffect } from 'react';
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
import { usePlace } from './place';
import { stories } from './stories';
import { StoryPage } from './StoryPage';

/** The catalogue: every component of the kit in its states, against the same back end as the app. */
export default function Stories() {
  return (
    <SafeAreaProvider>
      <ConnectionProvider>
        <GraphClientProvider refreshOperation={REFRESH_ACCESS_TOKEN_MUTATION}>
          <AppProvider hideFakeSplash={() => {}}>
            <ThemeProvider>
              <BottomSheetProvider>
                <Page />
              </BottomSheetProvider>
              <SnackBars />
            </ThemeProvider>
          </AppProvider>
        </GraphClientProvider>
      </ConnectionProvider>
    </SafeAreaProvider>
  );
}

function Page() {
  const { path, retailer } = usePlace();
  // Needs an exact match, so a path holding just a component's title finds no single story here.
  const story = stories.find((story) => story.path === path);
  // Several stories share a title, and together they are the component's states. An unknown path
  // leaves this empty.
  const states = stories.filter((story) => story.title === path);

  useEffect(() => {
    // Null undoes an earlier choice when the place names no retailer.
    selectedFlagIdReactiveVar(retailer ?? null);
  }, [retailer]);

  // A single story takes precedence over a component. Its key is the path, so moving to another
  // story starts with fresh state.
  return (
    <SafeAreaView>
      {story ? (
        <StoryPage key={path} story={story} />
      ) : states.length ? (
        <ComponentPage title={path} states={states} />
      ) : (
        <AllStories />
      )}
    </SafeAreaView>
  );
}
