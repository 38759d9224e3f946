import type { CheckUpdateQuery } from '@/api/types.generated';
import { requiredContext } from '@/utils/requiredContext';
import type { Company, Configuration, IAppType } from './appType';
import type { ForcedUpdate } from './useCheckAppUpdates';

export interface AppContextValue {
  configuration: Configuration | null;
  isLoadingConfigs: boolean;
  company?: Company;
  updateCheck?: CheckUpdateQuery['checkUpdate'];
  /** The state of the update from the app store, if the retailer requires the newest version. */
  forcedUpdate: ForcedUpdate;
  appType: IAppType;
  refetchConfig: (variables?: { retailerFlagId: string | null }) => Promise<unknown>;
  /**
   * Refetches what has failed. Undefined if nothing has, and while offline: then it's refetched when the network
   * returns.
   */
  retry?: () => void;
  hideFakeSplash: () => void;
}

export const [AppContext, useApp] = requiredContext<AppContextValue>('AppProvider');
