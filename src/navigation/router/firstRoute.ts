import { ScreenOpenTypes } from '@/client/local/LocalState';
import type { RouteName } from '@/hooks/routes';
import { IAppType, isClubActive, type Configuration } from '@/state/app/appType';

interface Start {
  configuration: Configuration | null;
  appType: IAppType;
  /** The side that was opened last; none yet on the first start. */
  screenOpen?: ScreenOpenTypes;
}

/** Where most starts begin. Its code can come while the configuration is being asked for. */
export function usualFirstRoute(screenOpen?: ScreenOpenTypes) {
  if (!screenOpen) return 'how_app_works';
  return screenOpen === ScreenOpenTypes.InPlace ? 'club_home' : 'home';
}

/** Where the app begins; nowhere yet without a configuration. */
export function firstRoute({ configuration, appType, screenOpen }: Start): RouteName | undefined {
  if (!configuration) return undefined;
  if (appType === IAppType.Unavailable) return 'unavaliable';
  // It asks for a unit of the club as well.
  const mustChoose = configuration.consumerApp?.startWithRetailerFlagSelector && isClubActive(configuration);
  if (screenOpen && mustChoose) return 'select_store_new';
  return usualFirstRoute(screenOpen);
}
