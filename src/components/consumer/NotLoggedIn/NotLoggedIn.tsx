/*
 * Draws the same invitation in two layouts: a whole screen with its button at the bottom, or a
 * small block for use within another screen. `NotLoggedIn` chooses the layout and decides what a
 * press does, and `CoreRedirect` draws the block. Both layouts get the same handler, so a change
 * to the login affects both.
 */
import { CompositionColor } from '@/api/enums.generated';
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Button } from '@/components/Button/Button';
import { Card } from '@/components/Card/Card';
import { Container, type ContainerProps } from '@/components/Container/Container';
import { Screen, type ScreenProps } from '@/components/Screen/Screen';
import { Text } from '@/components/Text/Text';
import { useNavigator } from '@/hooks/useNavigator';
import { readingColumn } from '@/theme';
import { translate } from '@/translations';

interface NotLoggedInProps extends Pick<ScreenProps, 'bgStatusBar' | 'noScroll'> {
  /** "screen" fills a whole screen, "widget" is a block within one. */
  type?: 'screen' | 'widget';
  /**
   * Only for a widget, and true by default. Without the card, the text is aligned left and the
   * button is larger.
   */
  showInCard?: boolean;
  /**
   * Only has an effect in a card: the plain container ignores it.
   */
  mb?: ContainerProps['mb'];
  /** Called instead of opening the login. */
  onLogin?: () => void;
  /** For the button of a whole screen. */
  testID?: string;
}

/** Invites the shopper to log in. The login returns here. */
export function NotLoggedIn({
  type,
  bgStatusBar,
  noScroll,
  onLogin,
  testID = 'notLoggedScreenButton',
  ...props
}: NotLoggedInProps) {
  const { navigate } = useNavigator();
  // `onLogin` replaces the navigation entirely, so a caller that passes it has to open the login
  // itself if it's still wanted.
  const login = onLogin ?? (() => navigate('auth', { redirecting: true }));
  // Without a `type` the result is a widget. `bgStatusBar`, `noScroll` and `testID` have been
  // taken out of `props` by then, so they don't reach it.
  if (type !== 'screen') return <CoreRedirect {...props} onPress={login} />;

  // `flexGrow` stretches short content to the height of the screen. Without it, `space-between`
  // would have no room to push the button to the bottom.
  return (
    <Screen
      bgStatusBar={bgStatusBar}
      noScroll={noScroll}
      noScrollContentPadding="t0"
      ScrollViewProps={{ contentContainerStyle: { flexGrow: 1 } }}
    >
      <Container flex={1} {...readingColumn} justifyContent="space-between">
        <Card m="t4" flexDirection="row" alignItems="center" gap="t4">
          <AwesomeIcon icon="user-large" size="5xl" color="client.secondary.backgroundColor" />
          <Text flex={1} fontSize="md" color="gray.700">
            screen.home.description_redirect_to_login
          </Text>
        </Card>
        <Container bg="white" p="t4">
          <Button
            color="client.secondary.color"
            testID={testID}
            accessibilityLabel={translate('accessibility.component.not_logged_in_screen.enter_or_register')}
            onPress={login}
          >
            screen.order_history.login
          </Button>
        </Container>
      </Container>
    </Screen>
  );
}

/**
 * The defaults also apply when `NotLoggedIn` passes on an undefined value.
 */
function CoreRedirect({
  showInCard = true,
  mb = '32px',
  onPress,
}: Pick<NotLoggedInProps, 'showInCard' | 'mb'> & { onPress: () => void }) {
  // Built once for both frames, though its alignment and button size already depend on
  // `showInCard`.
  const content = (
    <>
      <Text fontSize="md" color="gray.700" textAlign={showInCard ? 'center' : 'left'}>
        screen.home.description_redirect_to_login
      </Text>
      <Button
        variant="primary"
        size={showInCard ? 'sm' : 'md'}
        testID="redirectButtonLoginOrRegister"
        accessibilityLabel={translate('accessibility.component.not_logged_in_screen.enter_or_register')}
        onPress={onPress}
      >
        <Text colorScheme={CompositionColor.PRIMARY} fontSize="md" fontWeight="500">
          screen.home.button_redirect_to_login
        </Text>
      </Button>
    </>
  );
  return showInCard ? (
    <Card p={8} mx={16} mb={mb} gap="t2">
      {content}
    </Card>
  ) : (
    <Container mt="t2" gap="t2">
      {content}
    </Container>
  );
}
