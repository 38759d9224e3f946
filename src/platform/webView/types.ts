import type { ComponentType, ReactElement, Ref } from 'react';

export interface WebPageHandle {
  /** One page back in the view's own history; false when there is none. */
  goBack: () => boolean;
  /** Has the page forget what it stored. */
  wipe: () => void;
  /** To be awaited before the screen goes back. */
  release: () => Promise<void>;
}

export interface WebPageProps {
  ref: Ref<WebPageHandle>;
  address: string;
  /** What a screen reader calls it. */
  title: string;
  /** Only a partner's page may ask for the position and use the cookies of third parties. */
  isPartner: boolean;
  /** Whether the view may go on to this address. What it may not load is offered to `onLeave`. */
  mayLoad: (address: string) => boolean;
  onLeave: (address: string) => void;
  /** Takes the place of a page that couldn't be loaded. Browsers show one of their own. */
  renderFailure: (retry: () => void) => ReactElement;
}

export interface WebView {
  Page: ComponentType<WebPageProps>;
  /** For the host of that address alone. */
  setCookie: (address: string, name: string, value: string) => Promise<void>;
  clearCookies: () => Promise<void>;
  /** Where the app needs the permission before a page can ask for it. */
  askForPosition: (reason: { title: string; message: string; buttonPositive: string }) => Promise<void>;
}
