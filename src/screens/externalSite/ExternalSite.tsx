import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useRef, useState } from 'react';
import { useGoBack } from '@/components/BackButton/useGoBack';
import { Screen } from '@/components/Screen/Screen';
import { Spinner } from '@/components/Spinner/Spinner';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { useNavigator } from '@/hooks/useNavigator';
import { useSingleRun } from '@/hooks/useSingleRun';
import { webView, type WebPageHandle } from '@/platform/webView';
import { translate } from '@/translations';
import { openAddress } from '@/utils/openAddress';
import { ExitConfirmSheet } from './ExitConfirmSheet';
import { pageAddress } from './pageAddress';
import { useSiteUrl } from './useSiteUrl';

/** A page of the web inside the app: a partner's, or one that a button names. */
export function ExternalSite() {
  const navigation = useNavigation();
  const { params, back } = useNavigator<'external_site'>();
  const { siteUrl, isPartner } = useSiteUrl();
  const page = useRef<WebPageHandle>(null);
  const [isAskingToExit, setIsAskingToExit] = useState(false);

  useGoBack(
    () => {
      if (!siteUrl) back();
      else if (!page.current?.goBack()) setIsAskingToExit(true);
    },
    { backButtonColor: 'client.primary.color' },
  );
  useLayoutEffect(() => {
    const onPress = () => (siteUrl ? setIsAskingToExit(true) : navigation.goBack());
    navigation.setOptions({ headerRight: () => <ExitButton onPress={onPress} /> });
  }, [navigation, siteUrl]);

  const [onConfirmExit] = useSingleRun(async () => {
    if (params.customUrl) page.current?.wipe();
    setIsAskingToExit(false);
    await page.current?.release();
    back();
  });

  return (
    <Screen
      noScroll
      noScrollContentPadding="t0"
      backgroundColor="white"
      bgStatusBar="client.primary.backgroundColor"
      Footer={
        <ExitConfirmSheet open={isAskingToExit} onClose={() => setIsAskingToExit(false)} onConfirm={onConfirmExit} />
      }
    >
      {siteUrl ? (
        <webView.Page
          ref={page}
          address={siteUrl}
          title={new URL(siteUrl).hostname}
          isPartner={isPartner}
          mayLoad={(address) => pageAddress(address) !== undefined}
          onLeave={openAddress}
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
