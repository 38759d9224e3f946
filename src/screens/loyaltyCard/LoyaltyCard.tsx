/*
 * Shows a member's name, document number and barcode above a wallet button, or a login prompt to a
 * guest. The provider wraps the whole screen, because the colours come from its context. What's on
 * the card is read from the consumer data that the app holds; a request for `me` is made only when
 * that is missing, and its failure is what the retry button is for.
 */
import { useMeQuery } from '@/api';
import { retryOf } from '@/client/queryProgress';
import { Card } from '@/components/Card/Card';
import { NotLoggedIn } from '@/components/consumer/NotLoggedIn/NotLoggedIn';
import { Container } from '@/components/Container/Container';
import { Image } from '@/components/Image/Image';
import { Screen } from '@/components/Screen/Screen';
import { Spinner } from '@/components/Spinner/Spinner';
import { Text } from '@/components/Text/Text';
import { TryAgain } from '@/components/TryAgain/TryAgain';
import { useNavigator } from '@/hooks/useNavigator';
import { useApp } from '@/state/app/AppContext';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { masks } from '@/utils/masks';
import { Barcode, BARCODE_HEIGHT } from './Barcode';
import { LoyaltyCardProvider, useLoyaltyCard } from './LoyaltyCardProvider';
import { WalletButton } from './WalletButton';

/** Has to work at a till without a network, so it requests nothing that the device already has. */
export const LoyaltyCard = () => (
  <LoyaltyCardProvider>
    <LoyaltyCardScreen />
  </LoyaltyCardProvider>
);

/**
 * Separate from `LoyaltyCard`, because `useLoyaltyCard` only works below the provider.
 */
function LoyaltyCardScreen() {
  // Replacing the card's route keeps Back from returning to this prompt. Where the card is a tab,
  // the tabs stay below the login instead.
  const { replace } = useNavigator();
  const { isLoggedIn } = useConsumer();
  const { backgroundColor } = useLoyaltyCard().compositeColorScheme;

  if (isLoggedIn) return <MemberCard />;
  return (
    <NotLoggedIn
      type="screen"
      bgStatusBar={backgroundColor}
      testID="notLoggedWalletButton"
      onLogin={() => replace('auth', { redirecting: false })}
    />
  );
}

/**
 * Mounted only after login, so the query below never runs for a guest.
 */
function MemberCard() {
  const { backgroundColor, color } = useLoyaltyCard().compositeColorScheme;
  const { consumerData } = useConsumer();
  // Both are undefined until the consumer data is there, which leaves the texts empty. The white
  // space of the card then holds a retry button or a spinner. If the data has come without a
  // document number, the spinner is left out too, since there's nothing to wait for.
  const { name, documentNo } = consumerData ?? {};
  // The request at start-up may have failed.
  const query = useMeQuery({ skip: Boolean(consumerData), fetchPolicy: 'cache-first' });
  // `data` is narrowed to `me`, so that an answer with a null `me` is passed on as no data, not as
  // an object that looks loaded.
  const retry = retryOf({ ...query, data: query.data?.me });
  // Without a configuration or a logo, the header has just its title.
  const logo = useApp().configuration?.consumerApp?.assets?.app?.images?.masterIconNavbar;

  // The card has a minimum height of 148, the barcode's 100 plus 48, so it keeps its room while a
  // spinner or a retry button stands in.
  return (
    <Screen
      worksOffline
      backgroundColor={backgroundColor}
      bgStatusBar={backgroundColor}
      ScrollViewProps={{ contentContainerStyle: { flexGrow: 1 } }}
    >
      <Container flex={1} width="100%" maxWidth={480} alignSelf="center" pb="t6" gap="t8">
        <Container minHeight={60} flexDirection="row" alignItems="center" px="t6" gap="t4">
          {logo ? (
            <Image source={{ uri: logo }} alt="" priority="high" resizeMode="contain" width="40%" height={60} />
          ) : null}
          <Text role="heading" flex={1} fontWeight="600" textAlign="right" color={color}>
            screen.loyalty_card.title
          </Text>
        </Container>
        <Container flex={1} justifyContent="center" px="t4" gap="t6">
          <Container gap="t1">
            <Text raw fontSize="lg" textAlign="center" color={color}>
              {name}
            </Text>
            <Text raw fontSize="3xl" fontWeight="600" textAlign="center" color={color}>
              {masks.username(documentNo ?? '', false)}
            </Text>
          </Container>
          <Card borderRadius={8} px="t0" py="t6" minHeight={BARCODE_HEIGHT + 48} alignItems="center">
            {documentNo ? (
              <Barcode value={documentNo} />
            ) : retry ? (
              <TryAgain compact onPress={retry} />
            ) : (
              !consumerData && <Spinner />
            )}
          </Card>
          <Text textAlign="center" color={color}>
            screen.loyalty_card.subtitle
          </Text>
        </Container>
        <Container px="t4">
          <WalletButton />
        </Container>
      </Container>
    </Screen>
  );
}
