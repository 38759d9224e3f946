import { DEPARTMENTS_WITH_SUBDEPARTMENTS_QUERY, useDepartmentsWithSubdepartmentsQuery } from '@/api';
import { cacheAccess } from '@/client/cache';
import { openAddress } from '@/utils/openAddress';
import { actionTarget, type ActionLink, type ActionRecord } from './actionTarget';
import { useNavigator } from './useNavigator';
import { useSelectedStore } from './useSelectedStore';

type Action = ActionLink | ActionRecord;

function follow(action: Action, storeId: string, navigate: ReturnType<typeof useNavigator>['navigateGeneric']) {
  try {
    const known = cacheAccess.readQuery(DEPARTMENTS_WITH_SUBDEPARTMENTS_QUERY, { variables: { storeId } });
    const target = actionTarget(action, known?.store?.departments);
    if (!target) return;
    if ('address' in target) void openAddress(target.address);
    else navigate(target);
  } catch (error) {
    console.log('Action not followed:', action, error);
  }
}

/** Gives the function that follows an action of the back end: to a screen, or out of the app. */
export function useActionLink() {
  const { navigateGeneric } = useNavigator();
  const storeId = useSelectedStore()[0]?.id ?? '';
  // The answer is read when an action is followed, so that its arrival redraws no banner and no carousel.
  useDepartmentsWithSubdepartmentsQuery({
    variables: { storeId },
    skip: !storeId,
    fetchPolicy: 'cache-first',
    context: { canWait: true },
  });

  return (action?: Action | null) => {
    if (action) follow(action, storeId, navigateGeneric);
  };
}
