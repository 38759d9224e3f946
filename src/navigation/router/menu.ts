import { CustomUrlType, MenuButtonIconType, MenuButtonType } from '@/api/enums.generated';
import type { AppMenuButtonsQuery } from '@/api/types.generated';
import { tabsOf } from '@/navigation/tabs/tabsOf';
import { IAppType } from '@/state/app/appType';
import { translate } from '@/translations';

type ServerButton = NonNullable<AppMenuButtonsQuery['appMenuButtons']>[number];
export type MenuButton = Omit<ServerButton, '__typename' | 'fetchCustomUrl'> & { fetchCustomUrl: CustomUrlType | null };

export interface Menu {
  listBottom: MenuButton[];
  listDrawer: MenuButton[];
}

const createButton = (id: string, icon: string, title: string): MenuButton => ({
  id,
  icon,
  title,
  link: id,
  club: true,
  ecommerce: true,
  iconType: MenuButtonIconType.EXTERNAL,
  type: MenuButtonType.INTERNAL,
  flagText: '',
  fetchCustomUrl: null,
});

const isNamed = ({ id, link }: MenuButton, name: string) => id === name || link === name;

/** The back end has another name for the flyers, and doesn't mark the green coupon as a partner's site. */
function replaceLegacyLink(button: MenuButton): MenuButton {
  if (isNamed(button, 'FlyersScreen')) return { ...button, id: 'flyer_screen', link: 'flyer_screen' };
  if (isNamed(button, 'green_coupon')) {
    return { ...button, type: MenuButtonType.EXTERNAL, fetchCustomUrl: CustomUrlType.CUPOM_VERDE };
  }
  return button;
}

/** How many tabs fit beside "more" in an app with only one side. */
const MAX_TABS = 3;

/**
 * Divides the menu between tab bar and drawer. The tab bar has the home of each side; in an app with only one, the first
 * of the back end's buttons that can be tabs fill it up. All others are in the drawer.
 */
export function splitMenu(buttons: readonly MenuButton[], appType: IAppType): Menu {
  const hasShop = appType === IAppType.Phygital || appType === IAppType.EcommerceOnly;
  const hasClub = appType === IAppType.Phygital || appType === IAppType.ClubOnly;
  const listBottom = [
    ...(hasShop ? [createButton('home', 'shopping-cart', translate('component.menu.ecommerce'))] : []),
    ...(hasClub ? [createButton('club_home', 'percent', translate('component.menu.club'))] : []),
  ];
  const listDrawer = [
    createButton('notifications', 'bell', translate('component.menu.notification')),
    createButton('config', 'cog', translate('component.menu.config')),
  ];
  const isListed = (list: MenuButton[], { link }: MenuButton) => list.some((listed) => listed.link === link);

  for (const button of buttons.map(replaceLegacyLink)) {
    if (!(button.club || button.ecommerce) || button.id === 'config' || isListed(listDrawer, button)) continue;
    const isOfOnlySide =
      (appType === IAppType.ClubOnly && button.club) || (appType === IAppType.EcommerceOnly && button.ecommerce);
    const isTab =
      isOfOnlySide && listBottom.length < MAX_TABS && !isListed(listBottom, button) && tabsOf([button]).length > 0;
    (isTab ? listBottom : listDrawer).push(button);
  }
  return { listBottom, listDrawer };
}
