import { useNavigation } from '@react-navigation/native';
import { ActivityIndicator } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Container } from '@/components/Container/Container';
import { Screen } from '@/components/Screen/Screen';
import { Header } from '@/components/Stack/Header';
import { useTheme } from '@/theme';
import { TryAgain } from '@/components/TryAgain/TryAgain';
import { translate } from '@/translations';
import { useSelectStore } from './SelectStoreContext';
import { useHeader } from './useHeader';

/**
 * Shows until there's something to choose from. It renders its own header, because iOS remounts a modal when its header
 * is added or removed.
 */
export function LoadingScreen() {
  const { retry } = useSelectStore();
  const { client } = useTheme().colors;
  const navigation = useNavigation();
  const header = useHeader();

  return (
    // A modal on iOS has other insets than the window.
    <SafeAreaProvider>
      <Header options={navigation.canGoBack() ? header : { ...header, headerLeft: undefined }} />
      <Screen wrapSafeArea={false} noScroll bgStatusBar="client.primary.backgroundColor">
        <Container flex={1} alignItems="center" justifyContent="center" gap="t6">
          {retry ? (
            <TryAgain onPress={retry} />
          ) : (
            <ActivityIndicator
              aria-label={translate('accessibility.loading')}
              size="large"
              color={client.primary.backgroundColor}
            />
          )}
        </Container>
      </Screen>
    </SafeAreaProvider>
  );
}
