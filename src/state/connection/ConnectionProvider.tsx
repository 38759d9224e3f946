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
  const [isOnline, setIsOnline] = useState(true);

  useEffect(
    () =>
      watchReachability(reachabilityUrl(), (isReachable) => {
        if (isReachable) queueLink.open();
        else queueLink.close();
        setIsOnline(isReachable);
      }),
    [],
  );

  return <ConnectionContext value={{ isOnline }}>{children}</ConnectionContext>;
}
