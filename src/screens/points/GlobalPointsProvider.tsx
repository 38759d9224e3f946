import { useEffect, useEffectEvent, type ReactNode } from 'react';
import { usePointsQuery } from '@/api';
import { cacheAccess } from '@/client/cache';
import { TUTORIAL_POINTS_DONE_QUERY } from '@/client/local/documents';
import { useNavigator } from '@/hooks/useNavigator';
import { useSnackBar } from '@/hooks/useSnackBar';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { requiredContext } from '@/utils/requiredContext';

/** Fetches the points balance for the screens that show it. On the first visit, any of them opens the tutorial. */
function useBalance() {
  const { isLoggedIn } = useConsumer();
  const { navigate } = useNavigator();
  const { showUnexpectedWarning } = useSnackBar();
  const query = usePointsQuery({
    skip: !isLoggedIn,
    notifyOnNetworkStatusChange: true,
    onError: showUnexpectedWarning,
  });

  const startTutorial = useEffectEvent(() => {
    if (cacheAccess.readQuery(TUTORIAL_POINTS_DONE_QUERY)?.tutorialPointsDone === false) navigate('points_tutorial');
  });
  useEffect(() => startTutorial(), []);

  return {
    /** Undefined while it's unknown, which isn't the same as 0. */
    total: query.data && (query.data.points?.total ?? 0),
    updatedAt: query.data?.points?.updated_at,
    loadingPoints: query.loading,
    onRefreshPoints: query.refetch,
    /** The screen's other queries use it too, so that several failures show a single message. */
    onError: showUnexpectedWarning,
  };
}

export const [GlobalPointsContext, useGlobalPoints] =
  requiredContext<ReturnType<typeof useBalance>>('GlobalPointsProvider');

export const GlobalPointsProvider = ({ children }: { children: ReactNode }) => (
  <GlobalPointsContext value={useBalance()}>{children}</GlobalPointsContext>
);
