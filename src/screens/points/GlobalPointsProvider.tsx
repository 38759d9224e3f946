import { useEffect, useEffectEvent, type ReactNode } from 'react';
import { usePointsQuery } from '@/api';
import { cacheAccess } from '@/client/cache';
import { TUTORIAL_POINTS_DONE_QUERY } from '@/client/local/documents';
import { useNavigator } from '@/hooks/useNavigator';
import { useSnackBar } from '@/hooks/useSnackBar';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { requiredContext } from '@/utils/requiredContext';

/** The balance, for each of the screens that show it. Any of them leads a first visitor through the tutorial. */
function useBalance() {
  const { isLoggedIn } = useConsumer();
  const { navigate } = useNavigator();
  const { warnUnexpected } = useSnackBar();
  const query = usePointsQuery({ skip: !isLoggedIn, notifyOnNetworkStatusChange: true, onError: warnUnexpected });

  const gate = useEffectEvent(() => {
    if (cacheAccess.readQuery(TUTORIAL_POINTS_DONE_QUERY)?.tutorialPointsDone === false) navigate('points_tutorial');
  });
  useEffect(() => gate(), []);

  return {
    /** Undefined while it's unknown, which is not the same as none. */
    total: query.data && (query.data.points?.total ?? 0),
    updatedAt: query.data?.points?.updated_at,
    loadingPoints: query.loading,
    onRefreshPoints: query.refetch,
    /** For the screen's other queries too: when several fail, one message says so. */
    onError: warnUnexpected,
  };
}

export const [GlobalPointsContext, useGlobalPoints] =
  requiredContext<ReturnType<typeof useBalance>>('GlobalPointsProvider');

export const GlobalPointsProvider = ({ children }: { children: ReactNode }) => (
  <GlobalPointsContext value={useBalance()}>{children}</GlobalPointsContext>
);
