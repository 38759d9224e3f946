import { useImperativeHandle, useRef } from 'react';
import type { WebPageProps, WebView } from './types';

export type { WebPageHandle } from './types';

function Page({ ref, url, title, isPartner }: WebPageProps) {
  const loadCount = useRef(0);
  const initialHistoryLength = useRef(0);
  useImperativeHandle(ref, () => ({
    /**
     * A frame doesn't expose its history, but its entries are on top of the app's: going back takes one of them, and
     * only reaches the app as the browser's Back when none is left.
     */
    goBack() {
      if (loadCount.current < 2 || window.event?.type === 'popstate') return false;
      history.back();
      return true;
    },
    clearStorage() {},
    /** Goes back past the frame's entries: otherwise the app's own step back would end among them. */
    async release() {
      if (loadCount.current < 2) return;
      loadCount.current = 1;
      // A new entry drops those ahead of it, so that the history's length tells how far the frame has gone.
      history.pushState(history.state, '');
      await new Promise((resolve) => {
        addEventListener('popstate', () => setTimeout(resolve), { once: true });
        history.go(-Math.max(1, history.length - initialHistoryLength.current));
      });
    },
  }));

  // With the app's own origin, a page could read the session's tokens.
  const isForeign = new URL(url).origin !== location.origin;
  return (
    <iframe
      data-testid="webPage"
      src={url}
      title={title}
      sandbox={`allow-scripts allow-forms allow-popups${isForeign ? ' allow-same-origin' : ''}`}
      allow={isPartner ? 'geolocation' : ''}
      referrerPolicy="no-referrer"
      style={{ flex: 1, width: '100%', border: 0 }}
      onLoad={() => {
        loadCount.current += 1;
        if (initialHistoryLength.current === 0) initialHistoryLength.current = history.length;
      }}
    />
  );
}

/** The app has no access to another site's cookies, and the browser requests the location permission itself. */
export const webView: WebView = {
  Page,
  setCookie: async () => {},
  clearCookies: async () => {},
  requestLocationPermission: async () => {},
};
