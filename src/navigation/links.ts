import { findFocusedRoute, getStateFromPath, type LinkingOptions } from '@react-navigation/native';
import { readTag } from '@/utils/readTag';
import { navigationRef } from './navigationRef';

const domain = readTag('LINK_SHARE_URL');
const folder = readTag('SLUG');
const areShared = Boolean(domain && folder);

const config = {
  screens: {
    main_stack: { screens: { club_offers: 'offers', offers_product_details: 'offers/:id' } },
  },
};

/** The two addresses that shoppers pass on; every other one only tells the browser's entries apart. */
const addressOf = (name: string, id = '') => {
  if (name === 'club_offers') return '/offers';
  if (name === 'offers_product_details') return `/offers/${encodeURIComponent(id)}`;
  return name === 'tab_menu' ? '/' : `/${name.replace('tab_', '')}`;
};

const idOf = (params: object | undefined) => (params as { id?: string } | undefined)?.id;

interface LinkRules {
  mayFollow: () => boolean;
  /** A shared offer is being opened. */
  onOffer: () => void;
}

/** Opens shared offers over the club's home. Of the params only an offer's id is read from an address or shows in one. */
export const linksBy = ({ mayFollow, onOffer }: LinkRules): LinkingOptions<any> => ({
  prefixes: areShared ? [`https://${domain}${folder}`] : [],
  config,
  getStateFromPath(path) {
    if (!areShared || !mayFollow()) return undefined;
    // In browsers the path still begins with the folder from which the app is served.
    const own = path.startsWith(`${folder}/`) ? path.slice(folder!.length) : path;
    // In browsers React Navigation reads a route's own path again at each change: that's no further tap on the link.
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
    return route ? addressOf(route.name, idOf(route.params)) : '/';
  },
});
