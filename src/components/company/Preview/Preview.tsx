import { useState, type ReactNode } from 'react';
import { useCompanyQuery, useConfigurationQuery } from '@/api';
import { selectedFlagIdReactiveVar } from '@/client/local/persistedVariables';
import { useReactiveState } from '@/hooks/useReactiveState';
import { AppContext, useApp } from '@/state/app/AppContext';
import { appTypeOf, isShopActive } from '@/state/app/appType';
import { ThemeProvider } from '@/theme';

interface PreviewProps {
  /** Of the brand whose looks are wanted. */
  flagId: string | null;
  children: ReactNode;
}

/**
 * Shows its content as the app will be with another brand. What lies beneath stays as it is, so there's nothing to undo;
 * and once the brand is chosen, the app finds its configuration in the cache.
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
  const known = isOwn ? app.configuration : (data?.configuration ?? null);
  // Until the brand's own look is there, the last one stays.
  const [last, setLast] = useState(app.configuration);
  if (known && known !== last) setLast(known);

  const companyQuery = useCompanyQuery({ skip: isOwn || !isShopActive(known), fetchPolicy: 'cache-first' });
  const company = app.company ?? companyQuery.data?.company ?? null;
  const isCompanyLoading = companyQuery.loading && !company;
  const appType = isOwn ? app.appType : appTypeOf({ configuration: known, company, isCompanyLoading });

  return (
    <AppContext
      value={{
        ...app,
        configuration: known ?? last,
        isLoadingConfigs: !known,
        company: company ?? undefined,
        appType,
      }}
    >
      <ThemeProvider>{children}</ThemeProvider>
    </AppContext>
  );
}
