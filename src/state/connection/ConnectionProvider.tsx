import { useEffect, useState, type ReactNode } from 'react';
import { reachabilityUrl } from '@/client/endpoint';
import { queueLink } from '@/client/links/queueLink';
import { watchReachability } from '@/platform/network';
import { ConnectionContext } from './ConnectionContext';

/**
 * Holds requests until the first report, and while the back end is unreachable. Until that report, the app counts as
 * online.
 */
export function ConnectionProvider({ children }: { children: ReactNode }) {
  const [isReachable, setIsReachable] = useState<boolean | null>(null);

  useEffect(
    () =>
      watchReachability(reachabilityUrl(), (reachable) => {
        if (reachable) queueLink.open();
        else queueLink.close();
        setIsReachable(reachable);
      }),
    [],
  );

  return <ConnectionContext value={{ isOnline: isReachable !== false }}>{children}</ConnectionContext>;
}
