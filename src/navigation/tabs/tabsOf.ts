import { MenuButtonType } from '@/api/enums.generated';
import type { MenuButton } from '@/navigation/router/menu';
import { isRouteKey, routeNamed, routerMap, type RouteEntry } from '@/navigation/routerMap';
import { keyFromData, translate } from '@/translations';

export interface Tab {
  name: `tab_${string}`;
  title: string;
  button: MenuButton;
  route: RouteEntry;
  /** Opens a web page on top of the tabs, instead of a screen of its own. */
  isExternal: boolean;
}

/**
 * Returns the tabs for these buttons. Left out are those that lead nowhere, and partners' buttons that aren't marked as
 * external: only the drawer knows which of them open a partner's site.
 */
export const tabsOf = (buttons: readonly MenuButton[]): Tab[] =>
  buttons.flatMap((button) => {
    const link = button.link ?? '';
    const isExternal = button.type === MenuButtonType.EXTERNAL;
    const route = isRouteKey(link) ? routeNamed(link) : isExternal ? routerMap.external_site : undefined;
    if (!route?.screen || (button.fetchCustomUrl && !isExternal)) return [];
    const title = translate(keyFromData(route.title?.trim() || button.title || ''));
    // Two tabs of the same name would crash the app, and `splitMenu` counts null and '' as different links.
    return [{ name: `tab_${button.link}`, title, button, route, isExternal } as const];
  });
