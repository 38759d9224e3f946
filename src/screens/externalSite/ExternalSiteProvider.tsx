import { useRef, useState, type ReactNode } from 'react';
import { useGoBack } from '@/components/BackButton/useGoBack';
import { useNavigator } from '@/hooks/useNavigator';
import { useSingleRun } from '@/hooks/useSingleRun';
import type { WebPageHandle } from '@/platform/webView';
import { useConnection } from '@/state/connection/ConnectionContext';
import { requiredContext } from '@/utils/requiredContext';
import { useSiteUrl } from './useSiteUrl';

function useExternalSiteState() {
  const { params, back } = useNavigator<'external_site'>();
  const { isOnline } = useConnection();
  const { siteUrl: latestUrl, isPartner } = useSiteUrl();
  // A page that's opened offline would become an error page and stay one, so it waits for a connection. From then on it
  // stays as it is: it may hold a half-filled form.
  const [siteUrl, setSiteUrl] = useState<string>();
  if (isOnline && siteUrl !== latestUrl) setSiteUrl(latestUrl);
  const webViewRef = useRef<WebPageHandle>(null);
  const [openExitConfirmSheet, setOpenExitConfirmSheet] = useState(false);

  // Before a page shows, there's nothing to lose, so the screen closes without asking.
  const onExit = () => (siteUrl ? setOpenExitConfirmSheet(true) : back());
  useGoBack(
    () => {
      // Without a connection, a notice covers the page: the shopper wouldn't see it go back.
      if (!isOnline || !webViewRef.current?.goBack()) onExit();
    },
    { backButtonColor: 'client.primary.color' },
  );

  const [onConfirmExit] = useSingleRun(async () => {
    if (params.customUrl) webViewRef.current?.clearStorage();
    setOpenExitConfirmSheet(false);
    await webViewRef.current?.release();
    back();
  });

  return {
    siteUrl,
    isPartner,
    webViewRef,
    openExitConfirmSheet,
    onExit,
    onCloseConfirmSheet: () => setOpenExitConfirmSheet(false),
    onConfirmExit,
  };
}

export const [ExternalSiteContext, useExternalSite] =
  requiredContext<ReturnType<typeof useExternalSiteState>>('ExternalSiteProvider');

/** Provides the page's URL and the ways to leave it. */
export const ExternalSiteProvider = ({ children }: { children: ReactNode }) => (
  <ExternalSiteContext value={useExternalSiteState()}>{children}</ExternalSiteContext>
);
