import { DEPARTMENTS_WITH_SUBDEPARTMENTS_QUERY } from '@/api';
import { cacheAccess } from '@/client/cache';
import { openUrl } from '@/utils/openUrl';
import { actionTarget, type ActionLink, type ActionRecord } from './actionTarget';
import { useNavigator } from './useNavigator';
import { useSelectedStore } from './useSelectedStore';

type Action = ActionLink | ActionRecord;

function openAction(action: Action, storeId: string, navigate: ReturnType<typeof useNavigator>['navigateGeneric']) {
  try {
    const cached = cacheAccess.readQuery(DEPARTMENTS_WITH_SUBDEPARTMENTS_QUERY, { variables: { storeId } });
    const target = actionTarget(action, cached?.store?.departments);
    if (!target) return;
    if ('url' in target) void openUrl(target.url);
    else navigate(target);
  } catch (error) {
    console.log('Action not opened:', action, error);
  }
}

/**
 * Returns a function that carries out an action from the back end: it opens a screen, or a URL outside the app. The
 * departments come from the cache: `AppNavigator` fetches them once for all banners, carousels and messages.
 */
export function useActionLink() {
  const { navigateGeneric } = useNavigator();
  const storeId = useSelectedStore()[0]?.id ?? '';
  return (action?: Action | null) => {
    if (action) openAction(action, storeId, navigateGeneric);
  };
}
