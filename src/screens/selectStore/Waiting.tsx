/*
 * Fills the screen with a spinner or, once a query has failed, a button that refetches it.
 * Meanwhile it puts the shared header on the surrounding screen, and takes it off when it
 * unmounts.
 */
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { ActivityIndicator } from 'react-native';
import { Container } from '@/components/Container/Container';
import { Screen } from '@/components/Screen/Screen';
import { useTheme } from '@/theme';
import { TryAgain } from '@/components/TryAgain/TryAgain';
import { useSelectStore } from './SelectStoreContext';
import { useHeader } from './useHeader';

/** Until there's something to choose from. */
export function Waiting() {
  const { retry } = useSelectStore();
  const { client } = useTheme().colors;
  const navigation = useNavigation();
  const header = useHeader();
  useLayoutEffect(() => {
    // With no screen beneath there's nowhere to return to, so the left button is removed. Options
    // are merged, which is why it has to be set to undefined explicitly.
    navigation.setOptions(navigation.canGoBack() ? header : { ...header, headerLeft: undefined });
    // From here on each list has a header of its own.
    return () => navigation.setOptions({ headerShown: false, headerLeft: undefined });
  }, [navigation, header]);

  return (
    <Screen noScroll bgStatusBar="client.primary.backgroundColor">
      <Container flex={1} alignItems="center" justifyContent="center" gap="t6">
        {retry ? (
          <TryAgain onPress={retry} />
        ) : (
          <ActivityIndicator size="large" color={client.primary.backgroundColor} />
        )}
      </Container>
    </Screen>
  );
}
