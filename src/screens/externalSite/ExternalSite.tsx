import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { Screen } from '@/components/Screen/Screen';
import { Spinner } from '@/components/Spinner/Spinner';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { TryAgain } from '@/components/TryAgain/TryAgain';
import { useOpeningKey } from '@/hooks/useOpeningKey';
import { webView } from '@/platform/webView';
import { translate } from '@/translations';
import { openAddress } from '@/utils/openAddress';
import { ExitConfirmSheet } from './ExitConfirmSheet';
import { ExternalSiteProvider, useExternalSite } from './ExternalSiteProvider';
import { pageAddress } from './pageAddress';

/** A page of the web inside the app: a partner's, or one that a button names. */
export const ExternalSite = () => (
  <ExternalSiteProvider key={useOpeningKey()}>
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
          address={siteUrl}
          title={new URL(siteUrl).hostname}
          isPartner={isPartner}
          mayLoad={(address) => pageAddress(address) !== undefined}
          onLeave={openAddress}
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
