import { createRef } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { useSentry } from '@/analytics/crashReports';
import { REFRESH_ACCESS_TOKEN_MUTATION } from '@/api';
import { clearServerData } from '@/client/client';
import { BootsplashFake, type Splash } from '@/components/company/BootsplashFake/BootsplashFake';
import { GraphClientProvider } from '@/client/GraphClientProvider';
import { Animation } from '@/components/Animation/Animation';
import { ErrorBoundary } from '@/components/ErrorBoundary/ErrorBoundary';
import { SnackBars } from '@/components/SnackBars/SnackBars';
import { AppNavigator } from '@/navigation/AppNavigator';
import { KeyboardProvider } from '@/platform/keyboard';
import { AppProvider } from '@/state/app/AppProvider';
import { ConnectionProvider } from '@/state/connection/ConnectionProvider';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { pressProtection } from '@/utils/pressProtection';

const splash = createRef<Splash>();
const hideFakeSplash = () => splash.current?.hide();

/** Renders nothing if iOS has launched the app in the background, for a push message. */
export const HeadlessCheck = ({ isHeadless }: { isHeadless?: boolean }) => (isHeadless ? null : <App />);

export function App() {
  useSentry();
  return (
    // The crash may come from a saved response: the retry and the next start do without those.
    <ErrorBoundary onError={clearServerData}>
      {/* Outside `SafeAreaProvider`, which first waits for the insets: the connection is checked meanwhile. */}
      <ConnectionProvider>
        <SafeAreaProvider {...pressProtection} style={{ backgroundColor: 'black' }}>
          <GraphClientProvider refreshOperation={REFRESH_ACCESS_TOKEN_MUTATION}>
            <AppProvider hideFakeSplash={hideFakeSplash}>
              <ThemeProvider>
                {/* Before the navigator, whose first effects may already hide the splash. */}
                <BootsplashFake ref={splash} />
                <KeyboardProvider>
                  <AppNavigator />
                </KeyboardProvider>
                <Animation />
                <SnackBars />
              </ThemeProvider>
            </AppProvider>
          </GraphClientProvider>
        </SafeAreaProvider>
      </ConnectionProvider>
    </ErrorBoundary>
  );
}
