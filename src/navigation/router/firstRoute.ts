import { ScreenOpenTypes } from '@/client/local/LocalState';
import type { RouteName } from '@/hooks/routes';
import { IAppType, isClubActive, type Configuration } from '@/state/app/appType';

interface Start {
  configuration: Configuration | null;
  appType: IAppType;
  /** The side that was opened last; undefined on the first start. */
  screenOpen?: ScreenOpenTypes;
  /** Whether the app has been offline for two seconds. */
  isOffline?: boolean;
}

/** Returns the first route of most starts. Its code can load while the configuration is being fetched. */
export function defaultFirstRoute(screenOpen?: ScreenOpenTypes) {
  if (!screenOpen) return 'how_app_works';
  return screenOpen === ScreenOpenTypes.InPlace ? 'club_home' : 'home';
}

/** Returns the app's first route; undefined without a configuration. */
export function firstRoute({ configuration, appType, screenOpen, isOffline }: Start): RouteName | undefined {
  if (!configuration) return undefined;
  if (appType === IAppType.Unavailable) return 'unavaliable';
  // `select_store_new` also asks for a club unit, so the club has to be active.
  const mustChoose = configuration.consumerApp?.startWithRetailerFlagSelector && isClubActive(configuration);
  // Offline nothing can be chosen, but the last flag's loyalty card can be shown.
  if (screenOpen && mustChoose && !isOffline) return 'select_store_new';
  return defaultFirstRoute(screenOpen);
}
