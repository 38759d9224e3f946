import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { NoConnection } from '@/components/NoConnection/NoConnection';
import { Screen } from '@/components/Screen/Screen';
import { Spinner } from '@/components/Spinner/Spinner';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { TryAgain } from '@/components/TryAgain/TryAgain';
import { useResetKey } from '@/hooks/useResetKey';
import { webView } from '@/platform/webView';
import { useConnection } from '@/state/connection/ConnectionContext';
import { translate } from '@/translations';
import { openUrl } from '@/utils/openUrl';
import { ExitConfirmSheet } from './ExitConfirmSheet';
import { ExternalSiteProvider, useExternalSite } from './ExternalSiteProvider';
import { pageUrl } from './pageUrl';

/** A web page inside the app: a partner's, or one that a button links to. */
export const ExternalSite = () => (
  <ExternalSiteProvider key={useResetKey()}>
    <Site />
    <ExitConfirmSheet />
  </ExternalSiteProvider>
);

function Site() {
  const navigation = useNavigation();
  const { isOnline } = useConnection();
  const { siteUrl, isPartner, webViewRef, onExit } = useExternalSite();
  useLayoutEffect(() => {
    navigation.setOptions({ headerRight: () => <ExitButton onPress={onExit} /> });
  }, [navigation, onExit]);

  return (
    <Screen
      worksOffline
      noScroll
      noScrollContentPadding="t0"
      backgroundColor="white"
      bgStatusBar="client.primary.backgroundColor"
    >
      {/* Only covered while offline: an iPhone would unload a hidden page, and couldn't clear its storage on exit. */}
      <View collapsable={false} aria-hidden={!isOnline} style={{ flex: 1 }}>
        {siteUrl ? (
          <webView.Page
            ref={webViewRef}
            url={siteUrl}
            title={new URL(siteUrl).hostname}
            isPartner={isPartner}
            canLoad={(url) => pageUrl(url) !== undefined}
            onLeave={openUrl}
            renderFailure={(retry) => <TryAgain onPress={retry} />}
          />
        ) : (
          <Spinner />
        )}
      </View>
      {!isOnline && (
        <View style={StyleSheet.absoluteFill}>
          <NoConnection />
        </View>
      )}
    </Screen>
  );
}

const ExitButton = ({ onPress }: { onPress: () => void }) => (
  <Touchable
    accessibilityLabel={translate('screen.external_site.exit_button')}
    justifyContent="center"
    minHeight={44}
    px="t3"
    onPress={onPress}
  >
    <Text fontWeight="700" color="client.primary.color">
      screen.external_site.exit_button
    </Text>
  </Touchable>
);
