/*
 * Turns the menu's buttons into navigation targets and drops those that lead nowhere for the
 * shopper. The rules run in order: partners that need a login, external sites, then links to the
 * app's own routes.
 */
import { CustomUrlType, EcommercePersonType, MenuButtonType, MenuCustomUrlType } from '@/api/enums.generated';
import type { MenuButton } from '@/navigation/router/menu';
import { isRouteKey, routerMap } from '@/navigation/routerMap';

interface Shopper {
  isLoggedIn?: boolean;
  personType?: string | null;
}

export interface Target {
  route: string;
  params?: object;
}

export const externalSite = ({ link, fetchCustomUrl }: MenuButton): Target => ({
  route: 'external_site',
  params: { uri: link, customUrl: fetchCustomUrl },
});

function targetOf(button: MenuButton, { isLoggedIn, personType }: Shopper): Target | null {
  const { link, type, fetchCustomUrl } = button;
  // Checked before the type, so that an external button of these partners needs a login too.
  const needsLogin = fetchCustomUrl === CustomUrlType.ADEKZ || fetchCustomUrl === CustomUrlType.CRMALL;
  if (needsLogin) {
    // Only a person type of LEGAL is excluded: one that is null or undefined passes.
    const isExcluded = fetchCustomUrl === CustomUrlType.CRMALL && personType === EcommercePersonType.LEGAL;
    return isLoggedIn && !isExcluded ? externalSite(button) : null;
  }
  if (type === MenuButtonType.EXTERNAL) return externalSite(button);
  if (!link || !isRouteKey(link)) return null;
  const isPartner = fetchCustomUrl !== null && Object.hasOwn(MenuCustomUrlType, fetchCustomUrl ?? '');
  // The link is a key of the route map, which can differ from the route's name: `offers` leads to
  // `club_offers`.
  return isPartner ? externalSite(button) : { route: routerMap[link].name };
}

/** Returns the buttons that lead somewhere for this shopper, each with its target. */
export const drawerEntries = (buttons: readonly MenuButton[], shopper: Shopper) =>
  buttons.flatMap((button) => {
    const target = targetOf(button, shopper);
    return target ? [{ button, target }] : [];
  });
