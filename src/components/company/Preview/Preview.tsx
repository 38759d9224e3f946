import { useState, type ReactNode } from 'react';
import { useCompanyQuery, useConfigurationQuery } from '@/api';
import { selectedFlagIdReactiveVar } from '@/client/local/persistedVariables';
import { useReactiveState } from '@/hooks/useReactiveState';
import { AppContext, useApp } from '@/state/app/AppContext';
import { appTypeOf, isShopActive } from '@/state/app/appType';
import { ThemeProvider } from '@/theme';

interface PreviewProps {
  /** The id of the flag to preview. */
  flagId: string | null;
  children: ReactNode;
}

/**
 * Renders its children with the look of another flag. The rest of the app doesn't change, so there's nothing to undo.
 * Once the flag is chosen, the app finds its configuration in the cache.
 */
export function Preview({ flagId, children }: PreviewProps) {
  const app = useApp();
  const [selectedFlagId] = useReactiveState(selectedFlagIdReactiveVar);
  const isOther = flagId !== null && flagId !== selectedFlagId;
  const { data, error } = useConfigurationQuery({
    variables: { retailerFlagId: flagId },
    skip: !isOther,
    fetchPolicy: 'cache-and-network',
  });

  const isOwn = !isOther || app.configuration?.retailerFlagId === flagId || error !== undefined;
  const loaded = isOwn ? app.configuration : (data?.configuration ?? null);
  // Keeps the previous look until the flag's own has loaded.
  const [last, setLast] = useState(app.configuration);
  if (loaded && loaded !== last) setLast(loaded);

  const companyQuery = useCompanyQuery({ skip: isOwn || !isShopActive(loaded), fetchPolicy: 'cache-first' });
  const company = app.company ?? companyQuery.data?.company ?? null;
  const isCompanyLoading = companyQuery.loading && !company;
  const appType = isOwn ? app.appType : appTypeOf({ configuration: loaded, company, isCompanyLoading });

  return (
    <AppContext
      value={{
        ...app,
        configuration: loaded ?? last,
        isLoadingConfigs: !loaded,
        company: company ?? undefined,
        appType,
      }}
    >
      <ThemeProvider>{children}</ThemeProvider>
    </AppContext>
  );
}
