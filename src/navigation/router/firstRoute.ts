import { ScreenOpenTypes } from '@/client/local/LocalState';
import type { RouteName } from '@/hooks/routes';
import { IAppType, type Configuration } from '@/state/app/appType';

interface Start {
  configuration: Configuration | null;
  appType: IAppType;
  /** The side that was opened last; none yet on the first start. */
  screenOpen?: ScreenOpenTypes;
}

/** Where the app begins; nowhere yet without a configuration. */
export function firstRoute({ configuration, appType, screenOpen }: Start): RouteName | undefined {
  if (!configuration) return undefined;
  if (appType === IAppType.Unavailable) return 'unavaliable';
  if (!screenOpen) return 'how_app_works';
  if (configuration.consumerApp?.startWithRetailerFlagSelector) return 'select_store_new';
  return screenOpen === ScreenOpenTypes.InPlace ? 'club_home' : 'home';
}
