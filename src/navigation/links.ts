import { findFocusedRoute, getStateFromPath, type LinkingOptions } from '@react-navigation/native';
import { Linking } from 'react-native';
import { readTag } from '@/utils/readTag';
import { navigationRef } from './navigationRef';

const domain = readTag('LINK_SHARE_URL');
const folder = readTag('SLUG');
const hasLinks = Boolean(domain && folder);

const config = {
  screens: {
    main_stack: { screens: { club_offers: 'offers', offers_product_details: 'offers/:id' } },
  },
};

/**
 * Returns a route's path. Only the first two are shared as links: the others just tell the entries of the browser's
 * history apart.
 */
const pathOf = (name: string, id = '') => {
  if (name === 'club_offers') return '/offers';
  if (name === 'offers_product_details') return `/offers/${encodeURIComponent(id)}`;
  return name === 'tab_menu' ? '/' : `/${name.replace('tab_', '')}`;
};

const idOf = (params: object | undefined) => (params as { id?: string } | undefined)?.id;

/** How long, in ms, a start waits for its link. */
const LINK_TIME_LIMIT = 5000;

/**
 * Resolves with the link that has started the app, if any. React Navigation's own function gives up after 150 ms, but
 * slow phones take longer.
 */
const getInitialURL = () =>
  new Promise<string | null>((resolve) => {
    const timer = setTimeout(resolve, LINK_TIME_LIMIT, null);
    void Linking.getInitialURL()
      .catch(() => null)
      .then(resolve)
      .finally(() => clearTimeout(timer));
  });

interface LinkRules {
  canOpenLinks: () => boolean;
  /** Called when a link to an offer is opened. */
  onOffer: () => void;
}

/**
 * Returns the linking options: a shared offer opens on top of the club's home. The only param that's read from a path,
 * or written into one, is an offer's id.
 */
export const createLinking = ({ canOpenLinks, onOffer }: LinkRules): LinkingOptions<any> => ({
  prefixes: hasLinks ? [`https://${domain}${folder}`] : [],
  config,
  getInitialURL,
  getStateFromPath(path) {
    if (!hasLinks || !canOpenLinks()) return undefined;
    // On phones, React Navigation removes the prefix. In browsers, the path of a shared link still begins with the
    // folder.
    const routePath = path.startsWith(`${folder}/`) ? path.slice(folder!.length) : path;
    // In browsers, React Navigation also parses the current route's own path, at each change of the state. That doesn't
    // mean that the link was opened again.
    if (navigationRef.isReady() && navigationRef.getCurrentRoute()?.path === routePath) return undefined;
    const matched = getStateFromPath(routePath, config as never)?.routes[0]?.state?.routes;
    if (!matched?.length) return undefined;
    if (matched[0]!.name === 'offers_product_details') onOffer();
    const linked = matched.map(({ name, path, params }) => ({
      name,
      path,
      params: idOf(params) ? { id: idOf(params) } : {},
    }));
    const tabs = { name: 'tab_menu', state: { routes: [{ name: 'tab_club_home' }] } };
    return { routes: [{ name: 'main_stack', state: { routes: [tabs, ...linked] } }] };
  },
  getPathFromState(state) {
    const route = findFocusedRoute(state);
    return route ? pathOf(route.name, idOf(route.params)) : '/';
  },
});
