import { DEPARTMENTS_WITH_SUBDEPARTMENTS_QUERY, useDepartmentsWithSubdepartmentsQuery } from '@/api';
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

/** Returns a function that carries out an action from the back end: it opens a screen, or a URL outside the app. */
export function useActionLink() {
  const { navigateGeneric } = useNavigator();
  const storeId = useSelectedStore()[0]?.id ?? '';
  // The response is read from the cache when an action is carried out, so that its arrival re-renders no banner or
  // carousel.
  useDepartmentsWithSubdepartmentsQuery({
    variables: { storeId },
    skip: !storeId,
    fetchPolicy: 'cache-first',
    context: { canWait: true },
    // Each component with actions has this query: all of their retries would keep a struggling back end down.
    isRetried: false,
  });

  return (action?: Action | null) => {
    if (action) openAction(action, storeId, navigateGeneric);
  };
}
