/*
 * Draws the login's page: the header's colour or the retailer's picture behind it, and a white
 * card with the active form. `AuthProvider` wraps everything, and the card takes `activeForm` from
 * it to pick the component to show. Without a picture the logo fills the space above the card.
 */
import { StyleSheet, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BackButton } from '@/components/BackButton/BackButton';
import { Container } from '@/components/Container/Container';
import { Image } from '@/components/Image/Image';
import { Screen } from '@/components/Screen/Screen';
import { SplashLogo } from '@/components/company/SplashLogo/SplashLogo';
import { useApp } from '@/state/app/AppContext';
import { useConnection } from '@/state/connection/ConnectionContext';
import { useColorScheme, useTheme, type RawColor } from '@/theme';
import { useAuth } from './AuthContext';
import { AuthProvider } from './AuthProvider';
import { forms } from './forms';

/** The login: a card that shows one form at a time. */
export const AuthScreen = () => (
  <AuthProvider>
    <Login />
  </AuthProvider>
);

function Login() {
  const { configuration } = useApp();
  // Offline, the back button gets a white strip and its default tint, as the retailer's text
  // colour is meant for the picture.
  const { isOnline } = useConnection();
  const { colorScheme } = useTheme().components.header;
  const { composeClientColors } = useColorScheme();
  const { width } = useWindowDimensions();
  const { top } = useSafeAreaInsets();

  // The retailer's own background picture replaces the logo. With it, the route has no header.
  const custom = configuration?.consumerApp?.assets?.app?.colors?.authScreenConfig;
  // A missing or empty address counts as no picture, which brings the logo back and drops the
  // extra back button.
  const hasPicture = Boolean(custom?.backgroundImage);

  const background = composeClientColors({ colorScheme })!.backgroundColor;
  // Colours just the status bar, and only if the header gradient is enabled.
  const dark = composeClientColors({ colorScheme, schemeMode: 'dark' })!.backgroundColor;

  return (
    <Container flex={1} bg={background}>
      {hasPicture && (
        <Image source={{ uri: custom!.backgroundImage! }} alt="" resizeMode="cover" style={StyleSheet.absoluteFill} />
      )}
      {/* Outside the screen, whose content is hidden offline: an iPhone would have no way back. */}
      {hasPicture && (
        <Container pt={top + 8} px="t3" alignItems="flex-start" bg={isOnline ? undefined : 'white'}>
          <BackButton tintColor={isOnline ? (custom!.textColor as RawColor) : undefined} />
        </Container>
      )}
      <Screen
        wrapSafeArea={false}
        backgroundColor="transparent"
        bgStatusBar={configuration?.enable_header_gradient ? dark : background}
        ScrollViewProps={{ contentContainerStyle: { flexGrow: 1 } }}
      >
        {hasPicture ? <Container flexGrow={1} pb="t12" /> : <SplashLogo maxSize={width} />}
        <Card />
      </Screen>
    </Container>
  );
}

function Card() {
  const { activeForm } = useAuth();
  // Keeps the form clear of the home indicator: an inset of 34 gives a padding of 34, while an
  // inset of 0 still gives 16.
  const { bottom } = useSafeAreaInsets();
  // Rendered with `activeForm` as its key, so a change of form mounts a new component and local
  // state isn't carried over.
  const Form = forms[activeForm];
  return (
    <Container
      width="100%"
      maxWidth={520}
      alignSelf="center"
      bg="white"
      borderTopLeftRadius={16}
      borderTopRightRadius={16}
      p="t4"
      pb={Math.max(bottom, 16)}
    >
      <Form key={activeForm} />
    </Container>
  );
}
