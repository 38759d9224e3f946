/*
 * Shows guests a text and a button that leads to the login, both coloured by the theme, and
 * renders nothing for shoppers who are logged in.
 */
import { CompositionColor } from '@/api/enums.generated';
import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { useNavigator } from '@/hooks/useNavigator';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { useTheme } from '@/theme';
import { translate } from '@/translations';

/** Tells guests what a login is good for, with a button that opens it. */
export function RedirectToLogin() {
  const { isLoggedIn } = useConsumer();
  const { navigate } = useNavigator();
  // Serves twice: its props style the text, and its `colorScheme` picks the button's colours. With
  // `PRIMARY` the button takes `client.secondary.backgroundColor`, with another scheme
  // `client.primary.backgroundColor`.
  const { header } = useTheme().components;
  // The button must not have the header's colour.
  const role = header.colorScheme === CompositionColor.PRIMARY ? 'secondary' : 'primary';
  // Comes after the hooks, since React needs them to run in the same order on every render, also
  // when the shopper logs in while this is mounted.
  if (isLoggedIn) return null;

  return (
    <Container px="t4" pt="t2" pb="t1" gap="t2">
      <Text textAlign="center" {...header}>
        screen.home.description_redirect_to_login
      </Text>
      <Button
        size="sm"
        width="100%"
        testID="redirectButtonLoginOrRegister"
        accessibilityLabel={translate('accessibility.component.not_logged_in_screen.enter_or_register')}
        onPress={() => navigate('auth', { redirecting: true })}
        bgColor={`client.${role}.backgroundColor`}
        color={`client.${role}.color`}
      >
        screen.home.button_redirect_to_login
      </Button>
    </Container>
  );
}
