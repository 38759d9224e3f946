import { CustomUrlType, MenuButtonType } from '@/api/enums.generated';
import { actionTarget } from '@/hooks/actionTarget';
import type { MenuButton } from '../ButtonIcon';
import { firstOfEachLink } from '../firstOfEachLink';

/** Shortcuts that the back end names by other ids than those of routes, or that need more than a route. */
export const EShortcutModel = {
  CouponsWallet: 'coupons_wallet',
  Cashback: 'cashback',
  Economizer: 'economizer',
  Points: 'points',
  Flyers: 'FlyersScreen',
  GreenCoupon: 'green_coupon',
  Adekz: 'adekz',
} as const;

interface Surroundings {
  isLoggedIn: boolean;
  isRoute: (name: string) => boolean;
}
interface Target {
  route: string;
  params?: object;
}

/** The route that a page of the back end goes by. */
function pageOf(name: string | null): Target | null {
  const target = actionTarget({ __typename: 'ActionInternalPage', to: name });
  return target && 'route' in target ? target : null;
}

const leadsToRoute = (name: string | null, isRoute: Surroundings['isRoute']) => isRoute(pageOf(name)?.route ?? '');

const partner = (customUrl: CustomUrlType): Target => ({ route: 'external_site', params: { customUrl, uri: '' } });

/** Those that lead somewhere for this shopper. */
export const shownShortcuts = (buttons: readonly MenuButton[], { isLoggedIn, isRoute }: Surroundings) =>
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
  isRoute: Surroundings['isRoute'],
): Target | null {
  if (id === EShortcutModel.GreenCoupon) return partner(CustomUrlType.CUPOM_VERDE);
  if (id === EShortcutModel.Adekz) return partner(CustomUrlType.ADEKZ);
  if (id === EShortcutModel.Flyers) return { route: 'flyer_screen' };
  // As in the menu, what isn't the app's own opens as a site.
  if (type === MenuButtonType.EXTERNAL && !leadsToRoute(link, isRoute))
    return { route: 'external_site', params: { uri: link ?? '' } };
  return pageOf(link);
}
