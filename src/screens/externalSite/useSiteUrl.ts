import { useEffect, useEffectEvent, useState } from 'react';
import { useFetchCustomUrlMutation, useFetchCustomUrlWithCookiesMutation, CustomUrlType } from '@/api';
import { serverMessage } from '@/client/operations';
import type { SnackBarKind } from '@/hooks/snackBarList';
import { useNavigator } from '@/hooks/useNavigator';
import { useSnackBar } from '@/hooks/useSnackBar';
import { webView } from '@/platform/webView';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { translate, type TranslationKey } from '@/translations';
import { openAddress } from '@/utils/openAddress';
import { pageAddress } from './pageAddress';

const withSession = new Set<CustomUrlType>([CustomUrlType.CARRINHO_CERTO, CustomUrlType.VIP_COMMERCE]);
const OUT_OF_STATE = 'Campanha exclusiva para os estados do Rio de Janeiro (RJ).';

const report = (problem: unknown) => console.log('Web view:', problem);

/** Finds the address of the page, once. Without one it tells why and leads home. No cookie outlives the screen. */
export function useSiteUrl() {
  const { params, navigateHome, back } = useNavigator<'external_site'>();
  const { isLoggedIn } = useConsumer();
  const { showSnackbar } = useSnackBar();
  const [fetchUrl] = useFetchCustomUrlMutation();
  const [fetchUrlWithCookies] = useFetchCustomUrlWithCookiesMutation();
  const partner = Object.values(CustomUrlType).find((kind) => kind === params.customUrl);
  const [siteUrl, setSiteUrl] = useState(() => (partner ? undefined : pageAddress(params.uri ?? '')));

  const giveUp = (message: TranslationKey = 'errors.unexpected', kind: SnackBarKind = 'danger') => {
    showSnackbar(translate(message), kind);
    navigateHome();
  };

  /** What can't show inside the app may be something that the device opens. */
  const handOver = async ({ uri }: typeof params) => {
    if (uri && (await openAddress(uri))) back();
    else giveUp();
  };

  /** Null when the session ended meanwhile. */
  const addressOf = async (kind: CustomUrlType, isOpen: () => boolean) => {
    if (!withSession.has(kind)) {
      const { data } = await fetchUrl({ variables: { integrationType: kind } });
      return data ? pageAddress(data.fetchCustomUrl ?? '') : null;
    }
    const { data } = await fetchUrlWithCookies({ variables: { integration_type: kind } });
    if (!data) return null;
    const address = pageAddress(data.fetchCustomUrlWithCookies?.url ?? '');
    const cookies = data.fetchCustomUrlWithCookies?.cookies as { sessionid?: string } | null | undefined;
    if (!address || !isOpen()) return;
    await webView.setCookie(address, 'sessionid', cookies?.sessionid ?? '');
    // The shopper has left while the cookie was being written.
    if (!isOpen()) await webView.clearCookies();
    return address;
  };

  const open = useEffectEvent(async (isOpen: () => boolean) => {
    if (!partner) return siteUrl ? undefined : handOver(params);
    if (partner === CustomUrlType.CUPOM_VERDE && !isLoggedIn) return giveUp('errors.not_logged_in', 'warning');
    webView
      .askForPosition({
        title: translate('screen.external_site.android_fine_location_permission.title'),
        message: translate('screen.external_site.android_fine_location_permission.message'),
        buttonPositive: translate('screen.external_site.android_fine_location_permission.button_positive'),
      })
      .catch(report);

    const { address, refusal } = await addressOf(partner, isOpen).then(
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
    // Later, when React Navigation knows this screen: it may have to be left at once.
    queueMicrotask(() => void open(() => isOpen));
    return () => {
      isOpen = false;
      webView.clearCookies().catch(report);
    };
  }, []);

  return { siteUrl, isPartner: partner !== undefined };
}
