import { useDepartmentsWithSubdepartmentsQuery } from '@/api';
import { openAddress } from '@/utils/openAddress';
import { actionTarget, type ActionLink, type ActionRecord } from './actionTarget';
import { useNavigator } from './useNavigator';
import { useSelectedStore } from './useSelectedStore';

/** Gives the function that follows an action of the back end: to a screen, or out of the app. */
export function useActionLink() {
  const { navigateGeneric } = useNavigator();
  const [store] = useSelectedStore();
  const { data } = useDepartmentsWithSubdepartmentsQuery({
    variables: { storeId: store?.id ?? '' },
    skip: !store?.id,
    fetchPolicy: 'cache-first',
    context: { canWait: true },
  });
  const departments = data?.store?.departments;

  return (action?: ActionLink | ActionRecord | null) => {
    if (!action) return;
    try {
      const target = actionTarget(action, departments);
      if (!target) return;
      if ('address' in target) void openAddress(target.address);
      else navigateGeneric(target);
    } catch (error) {
      console.log('Action not followed:', action, error);
    }
  };
}
