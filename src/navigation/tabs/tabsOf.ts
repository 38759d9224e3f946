import { MenuButtonType } from '@/api/enums.generated';
import type { MenuButton } from '@/navigation/router/menu';
import { isRouteKey, routeNamed, routerMap, type RouteEntry } from '@/navigation/routerMap';
import { keyFromData, translate } from '@/translations';

export interface Tab {
  name: `tab_${string}`;
  title: string;
  button: MenuButton;
  route: RouteEntry;
  /** Opens a site over the tabs in place of a screen of its own. */
  isExternal: boolean;
}

/** The tabs that the bottom buttons stand for; a button that leads nowhere gives none. */
export const tabsOf = (buttons: readonly MenuButton[]): Tab[] =>
  buttons.flatMap((button) => {
    const link = button.link ?? '';
    const isExternal = button.type === MenuButtonType.EXTERNAL;
    const route = isRouteKey(link) ? routeNamed(link) : isExternal ? routerMap.external_site : undefined;
    if (!route?.screen) return [];
    const title = translate(keyFromData(route.title?.trim() || button.title || ''));
    return [{ name: `tab_${link}`, title, button, route, isExternal } as const];
  });
