import { CustomUrlType, MenuButtonType } from '@/api/enums.generated';
import { actionTarget } from '@/hooks/actionTarget';
import type { MenuButton } from '../ButtonIcon';
import { firstOfEachLink } from '../firstOfEachLink';

/** The ids that the back end gives to shortcuts. */
export const EShortcutModel = {
  CouponsWallet: 'coupons_wallet',
  Cashback: 'cashback',
  Economizer: 'economizer',
  Points: 'points',
  Flyers: 'FlyersScreen',
  GreenCoupon: 'green_coupon',
  Adekz: 'adekz',
} as const;

interface ShortcutContext {
  isLoggedIn: boolean;
  isRoute: (name: string) => boolean;
}
interface Target {
  route: string;
  params?: object;
}

/** The route for a page that the back end names. */
function pageOf(name: string | null): Target | null {
  const target = actionTarget({ __typename: 'ActionInternalPage', to: name });
  return target && 'route' in target ? target : null;
}

const leadsToRoute = (name: string | null, isRoute: ShortcutContext['isRoute']) => isRoute(pageOf(name)?.route ?? '');

const partnerSite = (customUrl: CustomUrlType): Target => ({ route: 'external_site', params: { customUrl, uri: '' } });

/** The buttons that lead somewhere for this shopper, one for each link. */
export const shownShortcuts = (buttons: readonly MenuButton[], { isLoggedIn, isRoute }: ShortcutContext) =>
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
  isRoute: ShortcutContext['isRoute'],
): Target | null {
  if (id === EShortcutModel.GreenCoupon) return partnerSite(CustomUrlType.CUPOM_VERDE);
  if (id === EShortcutModel.Adekz) return partnerSite(CustomUrlType.ADEKZ);
  if (id === EShortcutModel.Flyers) return { route: 'flyer_screen' };
  // As in the menu, a link that isn't a route opens as a web page.
  if (type === MenuButtonType.EXTERNAL && !leadsToRoute(link, isRoute))
    return { route: 'external_site', params: { uri: link ?? '' } };
  return pageOf(link);
}
