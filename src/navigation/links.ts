import { findFocusedRoute, getStateFromPath, type LinkingOptions } from '@react-navigation/native';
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

/** Only the first two paths are shared as links. The others just tell the entries of the browser's history apart. */
const pathOf = (name: string, id = '') => {
  if (name === 'club_offers') return '/offers';
  if (name === 'offers_product_details') return `/offers/${encodeURIComponent(id)}`;
  return name === 'tab_menu' ? '/' : `/${name.replace('tab_', '')}`;
};

const idOf = (params: object | undefined) => (params as { id?: string } | undefined)?.id;

interface LinkRules {
  mayFollow: () => boolean;
  /** Called when a link to an offer is opened. */
  onOffer: () => void;
}

/**
 * Opens shared offers on top of the club's home. The only param that's read from a path, or written into one, is an
 * offer's id.
 */
export const createLinking = ({ mayFollow, onOffer }: LinkRules): LinkingOptions<any> => ({
  prefixes: hasLinks ? [`https://${domain}${folder}`] : [],
  config,
  getStateFromPath(path) {
    if (!hasLinks || !mayFollow()) return undefined;
    // In browsers the path still begins with the folder from which the app is served.
    const own = path.startsWith(`${folder}/`) ? path.slice(folder!.length) : path;
    // In browsers React Navigation parses the current route's own path again at each change: the link hasn't been
    // opened again.
    if (navigationRef.isReady() && navigationRef.getCurrentRoute()?.path === own) return undefined;
    const found = getStateFromPath(own, config as never)?.routes[0]?.state?.routes;
    if (!found?.length) return undefined;
    if (found[0]!.name === 'offers_product_details') onOffer();
    const linked = found.map(({ name, path, params }) => ({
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
