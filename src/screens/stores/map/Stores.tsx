/*
 * Puts the stores on a map, inside two providers. The location provider has to be the outer one,
 * because the stores provider reads the shopper's position from it. `StoresScreen` shows the map
 * as soon as there is a first region, and `NoStores` until then.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Container } from '@/components/Container/Container';
import { NegativeScreen } from '@/components/NegativeScreen/NegativeScreen';
import { Screen } from '@/components/Screen/Screen';
import { Spinner } from '@/components/Spinner/Spinner';
import { TryAgain } from '@/components/TryAgain/TryAgain';
import { LocationProvider } from '@/state/location/LocationProvider';
import { useHeaderScheme } from '@/theme';
import { StoresMap } from './StoresMap';
import { StoresProvider, useStores } from './StoresProvider';

/** All of the retailer's stores on a map. */
export const Stores = () => (
  <LocationProvider>
    <StoresProvider>
      <StoresScreen />
    </StoresProvider>
  </LocationProvider>
);

function StoresScreen() {
  const { initialRegion } = useStores();
  // Turns true when the map reports that it is ready. Until then a white layer with a spinner
  // covers the map, which is already mounted beneath it, as it could not become ready otherwise.
  const [isReady, setIsReady] = useState(false);

  return (
    <Screen noScroll noScrollContentPadding="t0" wrapSafeArea={false} bgStatusBar={useHeaderScheme().backgroundColor}>
      {initialRegion ? <StoresMap initialRegion={initialRegion} onReady={() => setIsReady(true)} /> : <NoStores />}
      {initialRegion && !isReady && (
        <Container style={StyleSheet.absoluteFill} bg="white">
          <Spinner />
        </Container>
      )}
    </Screen>
  );
}

function NoStores() {
  const { isLoading, onRetry } = useStores();
  // Loading is checked first, so a running retry shows the spinner whatever `onRetry` holds. The
  // empty state remains for a finished query that brought no store with coordinates.
  if (isLoading) return <Spinner />;
  if (onRetry) return <TryAgain onPress={onRetry} />;
  return <NegativeScreen iconProps={{ icon: 'store', size: '7xl' }} title="screen.select_store.empty" />;
}
