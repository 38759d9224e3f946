import { useApolloClient, useReactiveVar } from '@apollo/client/react';
import { useEffect, useState, type ReactNode } from 'react';
import {
  CONFIGURATION_QUERY,
  GET_ALL_STORES_QUERY,
  GET_UNITS_QUERY,
  OS,
  useCheckUpdateQuery,
  useCompanyQuery,
  useConfigurationQuery,
} from '@/api';
import { cacheAccess } from '@/client/cache';
import { selectedFlagIdReactiveVar } from '@/client/local/persistedVariables';
import type { Operation } from '@/client/operations';
import { useAppReview } from '@/hooks/useAppReview';
import { useOnForeground } from '@/hooks/useOnForeground';
import { useSecondTry } from '@/hooks/useSecondTry';
import { device } from '@/platform/device';
import { useConnection } from '@/state/connection/ConnectionContext';
import { AppContext } from './AppContext';
import { appTypeOf, IAppType, isShopActive } from './appType';
import { appVersion } from './appVersion';
import { useCheckAppUpdates } from './useCheckAppUpdates';

type AppProviderProps = { hideFakeSplash: () => void; children: ReactNode };

/**
 * The selected unit and store are read from lists that the last start may have saved. Nobody looks out for the new ones,
 * so nothing is redrawn unless they differ.
 */
function useRenewal<Data>(list: Operation<Data, Record<string, never>>, isUsed: boolean) {
  const client = useApolloClient();
  useEffect(() => {
    if (isUsed) void client.query({ query: list, context: { canWait: true } }).catch(() => {});
  }, [client, list, isUsed]);
}

/** Knows the retailer: its configuration, its company and so which sides of the app exist. */
export function AppProvider({ hideFakeSplash, children }: AppProviderProps) {
  const { isOnline } = useConnection();
  const retailerFlagId = useReactiveVar(selectedFlagIdReactiveVar) ?? null;
  // What the last start saved shows at once, so its refresh needn't hold up the first screen.
  const [context] = useState(() => ({
    canWait: cacheAccess.readQuery(CONFIGURATION_QUERY, { variables: { retailerFlagId } }) !== null,
  }));

  const configurationQuery = useConfigurationQuery({
    variables: { retailerFlagId },
    fetchPolicy: 'cache-and-network',
    context,
    onError: (error) => console.log('error getting config', error),
  });
  const configuration = configurationQuery.data?.configuration ?? null;

  const companyQuery = useCompanyQuery({
    skip: !isShopActive(configuration),
    fetchPolicy: 'cache-and-network',
    context,
    notifyOnNetworkStatusChange: true,
    onError: (error) => console.log('error getting company', error),
  });
  const company = companyQuery.data?.company ?? null;

  const [updateVariables] = useState(
    () => device.os && { os: OS[device.os], os_version: device.osLevel, app_version: appVersion() },
  );
  const update = useCheckUpdateQuery(updateVariables ? { variables: updateVariables } : { skip: true });

  const forcedUpdate = useCheckAppUpdates(configuration?.app_update_type ?? undefined);

  // The company that the last start saved will do until the answer is there.
  const isCompanyLoading = companyQuery.loading && !company;
  const appType = appTypeOf({ configuration, company, isCompanyLoading });
  useRenewal(GET_UNITS_QUERY, appType === IAppType.ClubOnly || appType === IAppType.Phygital);
  useRenewal(GET_ALL_STORES_QUERY, appType === IAppType.EcommerceOnly || appType === IAppType.Phygital);

  const { setInitialInstallDate } = useAppReview();
  useEffect(() => setInitialInstallDate(), [setInitialInstallDate]);

  const failed = [configurationQuery, companyQuery].filter(({ error, loading }) => error && !loading);
  const askAgain = () => failed.forEach(({ refetch }) => void refetch());
  useSecondTry(failed.length > 0, askAgain);
  useOnForeground(() => {
    if (updateVariables) void update.refetch();
    if (appType !== IAppType.Unavailable) return;
    // The retailer may have switched a side on again.
    void configurationQuery.refetch();
    if (isShopActive(configuration)) void companyQuery.refetch();
  });

  return (
    <AppContext
      value={{
        configuration,
        isLoadingConfigs: configurationQuery.loading,
        company: company ?? undefined,
        updateCheck: update.data?.checkUpdate,
        forcedUpdate,
        appType,
        refetchConfig: configurationQuery.refetch,
        retry: failed.length && isOnline ? askAgain : undefined,
        hideFakeSplash,
      }}
    >
      {children}
    </AppContext>
  );
}
