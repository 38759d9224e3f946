import type { ReactNode } from 'react';
import { useConfigurationQuery } from '@/api';
import { selectedFlagIdReactiveVar } from '@/client/local/persistedVariables';
import { useReactiveState } from '@/hooks/useReactiveState';
import { AppContext, useApp } from '@/state/app/AppContext';
import { ThemeProvider } from '@/theme';

interface PreviewProps {
  /** Of the brand whose looks are wanted. */
  flagId: string | null;
  children: ReactNode;
}

/**
 * Shows its content as the app will look with another brand. What lies beneath stays as it is, so there's nothing to
 * undo; and once the brand is chosen, the app finds its configuration in the cache.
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

  const isShown = !isOther || app.configuration?.retailerFlagId === flagId;
  const configuration = isShown || error ? app.configuration : (data?.configuration ?? null);
  return (
    <AppContext value={{ ...app, configuration, isLoadingConfigs: !configuration }}>
      {/* Without a configuration it keeps the last colours. */}
      <ThemeProvider>{children}</ThemeProvider>
    </AppContext>
  );
}
