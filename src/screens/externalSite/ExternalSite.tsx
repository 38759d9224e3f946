import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { Screen } from '@/components/Screen/Screen';
import { Spinner } from '@/components/Spinner/Spinner';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { TryAgain } from '@/components/TryAgain/TryAgain';
import { useResetKey } from '@/hooks/useResetKey';
import { webView } from '@/platform/webView';
import { translate } from '@/translations';
import { openUrl } from '@/utils/openUrl';
import { ExitConfirmSheet } from './ExitConfirmSheet';
import { ExternalSiteProvider, useExternalSite } from './ExternalSiteProvider';
import { pageUrl } from './pageUrl';

/** A web page inside the app: a partner's, or one that a button links to. */
export const ExternalSite = () => (
  <ExternalSiteProvider key={useResetKey()}>
    <Site />
  </ExternalSiteProvider>
);

function Site() {
  const navigation = useNavigation();
  const { siteUrl, isPartner, webViewRef, onExit } = useExternalSite();
  useLayoutEffect(() => {
    navigation.setOptions({ headerRight: () => <ExitButton onPress={onExit} /> });
  }, [navigation, onExit]);

  return (
    <Screen
      noScroll
      noScrollContentPadding="t0"
      backgroundColor="white"
      bgStatusBar="client.primary.backgroundColor"
      Footer={<ExitConfirmSheet />}
    >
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
