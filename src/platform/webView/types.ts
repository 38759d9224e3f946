import type { ComponentType, ReactElement, Ref } from 'react';

export interface WebPageHandle {
  /** Goes one page back in the view's own history; false if there's none. */
  goBack: () => boolean;
  /** Clears what the page has stored. */
  clearStorage: () => void;
  /** Goes back past the page's entries in the browser's history. Await this before the screen goes back. */
  release: () => Promise<void>;
}

export interface WebPageProps {
  ref: Ref<WebPageHandle>;
  url: string;
  /** The accessible name. */
  title: string;
  /** Only a partner's page may request the location and use third-party cookies. */
  isPartner: boolean;
  /** Whether the view may load this URL. Those that it may not are passed to `onLeave`. */
  canLoad: (url: string) => boolean;
  onLeave: (url: string) => void;
  /** Replaces a page that failed to load. Browsers show their own error page. */
  renderFailure: (retry: () => void) => ReactElement;
}

export interface WebView {
  Page: ComponentType<WebPageProps>;
  /** Sets a cookie for the host of this URL only. */
  setCookie: (url: string, name: string, value: string) => Promise<void>;
  clearCookies: () => Promise<void>;
  /** Requests the location permission on systems where the app needs it before a page can ask for it. */
  requestLocationPermission: (reason: { title: string; message: string; buttonPositive: string }) => Promise<void>;
}
