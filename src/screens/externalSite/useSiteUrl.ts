import { useEffect, useEffectEvent, useState } from 'react';
import { useFetchCustomUrlMutation, useFetchCustomUrlWithCookiesMutation, CustomUrlType } from '@/api';
import { serverMessage } from '@/client/operations';
import type { SnackBarKind } from '@/hooks/snackBarList';
import { useNavigator } from '@/hooks/useNavigator';
import { useSnackBar } from '@/hooks/useSnackBar';
import { webView } from '@/platform/webView';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { translate, type TranslationKey } from '@/translations';
import { openUrl } from '@/utils/openUrl';
import { pageUrl } from './pageUrl';

const withCookies = new Set<CustomUrlType>([CustomUrlType.CARRINHO_CERTO, CustomUrlType.VIP_COMMERCE]);
const OUT_OF_STATE = 'Campanha exclusiva para os estados do Rio de Janeiro (RJ).';

const report = (error: unknown) => console.log('Web view:', error);

/** Finds the URL of the page, once. If there's none, it says why and goes home. No cookie outlives the screen. */
export function useSiteUrl() {
  const { params, navigateHome, back } = useNavigator<'external_site'>();
  const { isLoggedIn } = useConsumer();
  const { showSnackbar } = useSnackBar();
  const [fetchUrl] = useFetchCustomUrlMutation();
  const [fetchUrlWithCookies] = useFetchCustomUrlWithCookiesMutation();
  const partner = Object.values(CustomUrlType).find((kind) => kind === params.customUrl);
  const [siteUrl, setSiteUrl] = useState(() => (partner ? undefined : pageUrl(params.uri ?? '')));

  const giveUp = (message: TranslationKey = 'errors.unexpected', kind: SnackBarKind = 'danger') => {
    showSnackbar(translate(message), kind);
    navigateHome();
  };

  /** A URL that can't show inside the app may be one that the device can open. */
  const openOutside = async ({ uri }: typeof params) => {
    if (uri && (await openUrl(uri))) back();
    else giveUp();
  };

  /** Null if the session has ended meanwhile. */
  const urlOf = async (kind: CustomUrlType, isOpen: () => boolean) => {
    if (!withCookies.has(kind)) {
      const { data } = await fetchUrl({ variables: { integrationType: kind } });
      return data ? pageUrl(data.fetchCustomUrl ?? '') : null;
    }
    const { data } = await fetchUrlWithCookies({ variables: { integration_type: kind } });
    if (!data) return null;
    const address = pageUrl(data.fetchCustomUrlWithCookies?.url ?? '');
    const cookies = data.fetchCustomUrlWithCookies?.cookies as { sessionid?: string } | null | undefined;
    if (!address || !isOpen()) return;
    await webView.setCookie(address, 'sessionid', cookies?.sessionid ?? '');
    // The shopper has left while the cookie was being written.
    if (!isOpen()) await webView.clearCookies();
    return address;
  };

  const open = useEffectEvent(async (isOpen: () => boolean) => {
    if (!partner) return siteUrl ? undefined : openOutside(params);
    if (partner === CustomUrlType.CUPOM_VERDE && !isLoggedIn) return giveUp('errors.not_logged_in', 'warning');
    webView
      .requestLocationPermission({
        title: translate('screen.external_site.android_fine_location_permission.title'),
        message: translate('screen.external_site.android_fine_location_permission.message'),
        buttonPositive: translate('screen.external_site.android_fine_location_permission.button_positive'),
      })
      .catch(report);

    const { address, refusal } = await urlOf(partner, isOpen).then(
      (address) => ({ address, refusal: undefined }),
      (error) => ({ address: undefined, refusal: serverMessage(error) }),
    );
    if (!isOpen()) return;
    if (address) setSiteUrl(address);
    else if (address === null) navigateHome();
    else if (refusal === OUT_OF_STATE) giveUp('screen.scratch_card.out_of_state', 'warning');
    else giveUp();
  });

  useEffect(() => {
    let isOpen = true;
    // Deferred until React Navigation knows this screen, which may have to close at once.
    queueMicrotask(() => void open(() => isOpen));
    return () => {
      isOpen = false;
      webView.clearCookies().catch(report);
    };
  }, []);

  return { siteUrl, isPartner: partner !== undefined };
}
