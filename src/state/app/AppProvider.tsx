/*
 * Loads the configuration for the selected flag, then the company if that configuration has an
 * active shop, and derives from both the app type that the context hands out. The type in turn
 * decides which lists are refreshed, so nothing is fetched for a side that the app lacks. Saved
 * data is shown while the network answers. Failed queries are collected for one shared retry,
 * which the shopper or a return to the app can trigger.
 */
import { useApolloClient, useReactiveVar } from '@apollo/client/react';
import { useCallback, useEffect, useState, type ReactNode } from 'react';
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
import { isUnanswered } from '@/client/errors';
import { selectedFlagIdReactiveVar } from '@/client/local/persistedVariables';
import type { Operation, RequestContext } from '@/client/operations';
import { useRetry } from '@/client/useRetry';
import { useAppReview } from '@/hooks/useAppReview';
import { useOnForeground } from '@/hooks/useOnForeground';
import { useRefreshOnReturn } from '@/hooks/useRefreshOnReturn';
import { useRetryOnReturn } from '@/hooks/useRetryOnReturn';
import { device } from '@/platform/device';
import { useConnection } from '@/state/connection/ConnectionContext';
import { AppContext } from './AppContext';
import { appTypeOf, IAppType, isShopActive } from './appType';
import { appVersion } from './appVersion';
import { useCheckAppUpdates } from './useCheckAppUpdates';

type AppProviderProps = { hideFakeSplash: () => void; children: ReactNode };

/**
 * Refreshes one of the lists from which the selected unit and store are read. Until then, the list that the last run
 * saved is used; components only re-render if the new one differs.
 */
function useListRefresh<Data>(listQuery: Operation<Data, Record<string, never>>, isNeeded: boolean) {
  const client = useApolloClient();
  // True only if the request got no answer and the cache has no copy either. A lost response with
  // a saved list leaves it false, as does an error that the back end itself returned.
  const [isMissing, setIsMissing] = useState(false);
  // Has to keep its identity between renders, or the effect below would fetch after each one. Both
  // outcomes are handled, so the promise can be dropped, and canWait comes last so that it
  // overrides the caller's context.
  const fetchList = useCallback(
    (context?: RequestContext) =>
      client.query({ query: listQuery, context: { ...context, canWait: true } }).then(
        () => setIsMissing(false),
        (error) => setIsMissing(isUnanswered(error) && cacheAccess.readQuery(listQuery) === null),
      ),
    [client, listQuery],
  );
  useEffect(() => {
    if (isNeeded) void fetchList();
  }, [isNeeded, fetchList]);
  useRetry(isNeeded && isMissing, fetchList);
}

/** Provides the retailer's configuration and company, and so which sides the app has. */
export function AppProvider({ hideFakeSplash, children }: AppProviderProps) {
  const { isOnline } = useConnection();
  // The cache is read with the same variables as the query, so an unset flag has to be null in
  // both.
  const retailerFlagId = useReactiveVar(selectedFlagIdReactiveVar) ?? null;
  // A saved configuration shows at once, so its refresh needn't hold up the first screen.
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

  // While skipped, this query has no data and isn't loading. Reporting refetches as loading takes
  // a retried query off the list of failed ones until it ends.
  const companyQuery = useCompanyQuery({
    skip: !isShopActive(configuration),
    fetchPolicy: 'cache-and-network',
    context,
    notifyOnNetworkStatusChange: true,
    onError: (error) => console.log('error getting company', error),
  });
  const company = companyQuery.data?.company ?? null;

  // Computed once, so a re-render can't change the variables and cause another check. Without a
  // known system there are none, and the check is skipped.
  const [updateVariables] = useState(
    () => device.os && { os: OS[device.os], os_version: device.osLevel, app_version: appVersion() },
  );
  const update = useCheckUpdateQuery(updateVariables ? { variables: updateVariables } : { skip: true });

  // Null has to become undefined here, because only undefined selects the hook's default of no
  // recommended update.
  const forcedUpdate = useCheckAppUpdates(configuration?.app_update_type ?? undefined);

  // The saved company will do until the response arrives.
  const isCompanyLoading = companyQuery.loading && !company;
  // A failed company request without a saved copy ends the loading with a null company: an active
  // club then gives ClubOnly, no club gives Unavailable.
  const appType = appTypeOf({ configuration, company, isCompanyLoading });
  useListRefresh(GET_UNITS_QUERY, appType === IAppType.ClubOnly || appType === IAppType.Phygital);
  useListRefresh(GET_ALL_STORES_QUERY, appType === IAppType.EcommerceOnly || appType === IAppType.Phygital);

  const { setInitialInstallDate } = useAppReview();
  useEffect(() => setInitialInstallDate(), [setInitialInstallDate]);

  // A failed query that is already being refetched is left out, so a second retry doesn't send it
  // twice.
  const failedQueries = [configurationQuery, companyQuery].filter(({ error, loading }) => error && !loading);
  const retry = () => failedQueries.forEach(({ refetch }) => void refetch());
  useRetryOnReturn(failedQueries.length > 0, retry);
  useRefreshOnReturn();
  useOnForeground(() => {
    // A refetch would be sent even for a skipped query, hence the same condition as above.
    if (updateVariables) void update.refetch();
    if (appType !== IAppType.Unavailable) return;
    // The retailer may have enabled a side again.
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
        retry: failedQueries.length && isOnline ? retry : undefined,
        hideFakeSplash,
      }}
    >
      {children}
    </AppContext>
  );
}
