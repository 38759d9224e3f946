import { CustomUrlType, MenuButtonType } from '@/api/enums.generated';
import { actionTarget } from '@/hooks/actionTarget';
import type { MenuButton } from '../ButtonIcon';
import { firstOfEachLink } from '../firstOfEachLink';

/** Ids of shortcuts at the back end. The last three aren't names of routes. */
export const EShortcutModel = {
  CouponsWallet: 'coupons_wallet',
  Cashback: 'cashback',
  Economizer: 'economizer',
  Points: 'points',
  Flyers: 'FlyersScreen',
  GreenCoupon: 'green_coupon',
  Adekz: 'adekz',
} as const;

interface Conditions {
  isLoggedIn: boolean;
  isRoute: (name: string) => boolean;
}
interface Target {
  route: string;
  params?: object;
}

/** Returns the route for a page that the back end names. */
function pageOf(name: string | null): Target | null {
  const target = actionTarget({ __typename: 'ActionInternalPage', to: name });
  return target && 'route' in target ? target : null;
}

const leadsToRoute = (name: string | null, isRoute: Conditions['isRoute']) => isRoute(pageOf(name)?.route ?? '');

const partnerSite = (customUrl: CustomUrlType): Target => ({ route: 'external_site', params: { customUrl, uri: '' } });

/** Returns the buttons that lead somewhere for this shopper, one for each link. */
export const shownShortcuts = (buttons: readonly MenuButton[], { isLoggedIn, isRoute }: Conditions) =>
  firstOfEachLink(
    buttons.filter(
      ({ id, type }) =>
        type !== MenuButtonType.INTERNAL ||
        id === EShortcutModel.Flyers ||
        (id === EShortcutModel.Adekz && isLoggedIn) ||
        leadsToRoute(id, isRoute),
    ),
  );

export function shortcutTarget(
  { id, link, type }: Pick<MenuButton, 'id' | 'link' | 'type'>,
  isRoute: Conditions['isRoute'],
): Target | null {
  if (id === EShortcutModel.GreenCoupon) return partnerSite(CustomUrlType.CUPOM_VERDE);
  if (id === EShortcutModel.Adekz) return partnerSite(CustomUrlType.ADEKZ);
  if (id === EShortcutModel.Flyers) return { route: 'flyer_screen' };
  // As in the menu, a link that isn't a route opens as a web page.
  if (type === MenuButtonType.EXTERNAL && !leadsToRoute(link, isRoute))
    return { route: 'external_site', params: { uri: link ?? '' } };
  return pageOf(link);
}
