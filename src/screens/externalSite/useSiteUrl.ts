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

const partnersWithCookies = new Set<CustomUrlType>([CustomUrlType.CARRINHO_CERTO, CustomUrlType.VIP_COMMERCE]);
const OUT_OF_STATE = 'Campanha exclusiva para os estados do Rio de Janeiro (RJ).';

const report = (error: unknown) => console.log('Web view:', error);

/** Finds the page's URL, once. If there's none, shows why and goes home. Clears all cookies when the screen closes. */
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

  /** Passes a URL that can't show inside the app to the device, which may be able to open it. */
  const openOutside = async ({ uri }: typeof params) => {
    if (uri && (await openUrl(uri))) back();
    else giveUp();
  };

  /** Fetches a partner's URL and sets the cookie that it needs. Null if the session has ended meanwhile. */
  const fetchPartnerUrl = async (kind: CustomUrlType, isOpen: () => boolean) => {
    if (!partnersWithCookies.has(kind)) {
      const { data } = await fetchUrl({ variables: { integrationType: kind } });
      return data ? pageUrl(data.fetchCustomUrl ?? '') : null;
    }
    const { data } = await fetchUrlWithCookies({ variables: { integration_type: kind } });
    if (!data) return null;
    const url = pageUrl(data.fetchCustomUrlWithCookies?.url ?? '');
    const cookies = data.fetchCustomUrlWithCookies?.cookies as { sessionid?: string } | null | undefined;
    if (!url || !isOpen()) return;
    await webView.setCookie(url, 'sessionid', cookies?.sessionid ?? '');
    // If the screen has closed meanwhile, it cleared the cookies before this one was set.
    if (!isOpen()) await webView.clearCookies();
    return url;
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

    const { url, refusal } = await fetchPartnerUrl(partner, isOpen).then(
      (url) => ({ url, refusal: undefined }),
      (error) => ({ url: undefined, refusal: serverMessage(error) }),
    );
    if (!isOpen()) return;
    if (url) setSiteUrl(url);
    else if (url === null) navigateHome();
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
