import type { CheckUpdateQuery } from '@/api/types.generated';
import { requiredContext } from '@/utils/requiredContext';
import type { Company, Configuration, IAppType } from './appType';
import type { ForcedUpdate } from './useCheckAppUpdates';

export interface AppContextValue {
  configuration: Configuration | null;
  isLoadingConfigs: boolean;
  company?: Company;
  updateCheck?: CheckUpdateQuery['checkUpdate'];
  /** What the store has to say, where the retailer insists on the newest version. */
  forcedUpdate: ForcedUpdate;
  appType: IAppType;
  refetchConfig: (variables?: { retailerFlagId: string | null }) => Promise<unknown>;
  /** Asks again for what failed; absent while nothing has, and offline, where the network's return asks. */
  retry?: () => void;
  hideFakeSplash: () => void;
}

export const [AppContext, useApp] = requiredContext<AppContextValue>('AppProvider');
