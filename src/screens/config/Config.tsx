/*
 * Shows the settings: the consumer's name and menu when logged in, or an invitation to log in
 * otherwise, followed by the general menu and the app's version. `ConfigProvider` holds the
 * options and the text of the opened terms, and the menus call the options' own handlers. A logout
 * needs no navigation, because the screen follows `isLoggedIn`.
 */
import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { NotLoggedIn } from '@/components/consumer/NotLoggedIn/NotLoggedIn';
import { Screen } from '@/components/Screen/Screen';
import { TermsConditionsBottomSheet } from '@/components/consumer/TermsConditionsBottomSheet/TermsConditionsBottomSheet';
import { Text } from '@/components/Text/Text';
import { device } from '@/platform/device';
import { appVersion } from '@/state/app/appVersion';
import { readingColumn } from '@/theme';
import { ConfigProvider, useConfig } from './ConfigProvider';
import { Menu } from './Menu';

/** The settings of the account and of the app. */
export const Config = () => (
  <ConfigProvider>
    <ConfigScreen />
  </ConfigProvider>
);

function ConfigScreen() {
  const config = useConfig();
  // Null until an option sets the terms, so there is no footer. Closing the sheet sets them back
  // to null, which unmounts it.
  const terms = config.termsToShow && (
    <TermsConditionsBottomSheet
      hasTermsToAccept
      agreementRequired={false}
      content={config.termsToShow}
      onClose={config.onCloseTerms}
    />
  );

  // Both the scroll content and the column may grow, so the empty container between the menus
  // takes up the free height and pushes the general menu to the bottom. On a small screen it
  // shrinks to 32 and the page scrolls.
  return (
    <Screen
      backgroundColor="white"
      bgStatusBar="client.primary.backgroundColor"
      ScrollViewProps={{ contentContainerStyle: { flexGrow: 1 } }}
      Footer={terms}
    >
      <Container flexGrow={1} {...readingColumn} p={16}>
        {config.isLoggedIn ? (
          <>
            <ConsumerInfo />
            <Menu options={config.consumerMenuOptions} />
          </>
        ) : (
          <>
            <Text fontSize="lg" fontWeight="600">
              screen.config.not_logged
            </Text>
            <NotLoggedIn type="widget" showInCard={false} />
          </>
        )}
        <Container flexGrow={1} minHeight={32} />
        <Menu options={config.generalMenuOptions} />
        {config.isLoggedIn && (
          <Button variant="cancel" mt="t4" mb="t4" testID="logout_button" onPress={config.onLogOut}>
            screen.config.log_out_button
          </Button>
        )}
        <Version />
      </Container>
    </Screen>
  );
}

/**
 * Name and email fall back to empty text while the consumer's data is missing. Both are `raw`, so
 * they aren't looked up as translation keys.
 */
function ConsumerInfo() {
  const { consumerData } = useConfig();
  return (
    <Container mb="t4">
      <Text raw fontSize="lg" fontWeight="600">
        {consumerData?.name?.toUpperCase() ?? ''}
      </Text>
      <Text raw color="gray.600">
        {consumerData?.email ?? ''}
      </Text>
    </Container>
  );
}

function Version() {
  // Without a known operating system, the version is left out.
  if (!device.os) return null;
  return (
    <Text textAlign="center" color="gray.500" i18nProps={{ version: appVersion() }}>
      screen.config.version
    </Text>
  );
}
