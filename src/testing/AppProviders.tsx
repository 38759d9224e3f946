import type { ReactNode } from 'react';
import { REFRESH_ACCESS_TOKEN_MUTATION } from '@/api';
import { GraphClientProvider } from '@/client/GraphClientProvider';
import { AppProvider } from '@/state/app/AppProvider';
import { ConnectionProvider } from '@/state/connection/ConnectionProvider';
import { ConsumerProvider } from '@/state/consumer/ConsumerProvider';
import { ThemeProvider } from '@/theme/ThemeProvider';

/** The providers around every screen, without the navigator. */
export const AppProviders = ({ children }: { children: ReactNode }) => (
  <ConnectionProvider>
    <GraphClientProvider refreshOperation={REFRESH_ACCESS_TOKEN_MUTATION}>
      <AppProvider hideFakeSplash={() => {}}>
        <ThemeProvider>
          <ConsumerProvider>{children}</ConsumerProvider>
        </ThemeProvider>
      </AppProvider>
    </GraphClientProvider>
  </ConnectionProvider>
);
