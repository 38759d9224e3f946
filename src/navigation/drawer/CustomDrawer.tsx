/*
 * Lays out the drawer as a fixed header, a scrolling list and a fixed footer. The router's
 * configuration supplies the buttons, which drawerEntries pairs with their targets according to
 * login and person type, and the theme supplies the colours. Presses are handed to the two
 * callbacks: nothing here navigates or logs out by itself.
 */
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CompositionColor } from '@/api/enums.generated';
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Container } from '@/components/Container/Container';
import { MenuIcon } from '@/navigation/MenuIcon';
import { useConfig } from '@/navigation/router/RouterContext';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { composeClientColors, invertComposeColors, useTheme } from '@/theme';
import { translate } from '@/translations';
import { drawerEntries, type Target } from './drawerEntries';
import { DrawerItem } from './DrawerItem';
import { LogoImage } from './LogoImage';

const { MINIMAL } = CompositionColor;

interface CustomDrawerProps {
  /**
   * Gets the target of a pressed entry, and also the `auth` route when a logged-out shopper
   * presses login.
   */
  onOpen: (target: Target) => void;
  /**
   * Called only while the shopper is logged in, since the same footer item otherwise opens the
   * login.
   */
  onLogout: () => void;
}

/** The app's menu: the back end's buttons, and login or logout. */
export function CustomDrawer({ onOpen, onLogout }: CustomDrawerProps) {
  const { listDrawer } = useConfig();
  const { isLoggedIn, consumerData } = useConsumer();
  const { colors, components } = useTheme();
  // The insets become padding of the outer container, so its background still reaches the edges of
  // the screen while logo and footer stay clear of them.
  const { top, bottom } = useSafeAreaInsets();
  const { colorScheme } = components.drawerMenu;

  const color = composeClientColors(colors, { colorScheme })?.color;
  // Labels take the scheme's text colour, but icons take the background colour of the inverted
  // scheme.
  const inverted = { componentColorScheme: colorScheme, themeModel: MINIMAL, revert: true };
  const iconColor = invertComposeColors(colors, inverted)?.backgroundColor;
  const borderColor = colorScheme === MINIMAL ? 'gray.300' : 'gray.700';

  // Logo and login stay outside the ScrollView, so they remain in view however long the menu is.
  return (
    <Container flex={1} colorScheme={colorScheme} style={{ paddingTop: top, paddingBottom: bottom }}>
      <Container borderBottomWidth={1} borderColor={borderColor} px="t5" py="t4">
        <LogoImage />
      </Container>
      <ScrollView style={{ flex: 1 }} contentContainerStyle={{ paddingVertical: 8 }}>
        {drawerEntries(listDrawer, { isLoggedIn, personType: consumerData?.personType }).map(({ button, target }) => (
          <DrawerItem
            key={button.id}
            label={button.title ?? ''}
            color={color}
            icon={
              <MenuIcon icon={button.icon} iconType={button.iconType} color={iconColor} size="lg" pictureSize={16} />
            }
            testID={`drawer_${button.id}`}
            onPress={() => onOpen(target)}
          />
        ))}
      </ScrollView>
      <Container borderTopWidth={1} borderColor={borderColor} py="t2">
        <DrawerItem
          label={translate(isLoggedIn ? 'component.menu.logout' : 'component.menu.login')}
          color={color}
          icon={<AwesomeIcon icon="power-off" size="lg" color={iconColor} testID="DrawerButtonHome" />}
          onPress={isLoggedIn ? onLogout : () => onOpen({ route: 'auth', params: { redirecting: true } })}
        />
      </Container>
    </Container>
  );
}
