/*
 * Holds the state of the departments list and shares it through a context. The query runs for the
 * consumer's favourite store, and its result is filtered by the typed text while rendering, so
 * typing changes what is listed without changing the query's variables.
 */
import { useState, type ReactNode } from 'react';
import { useDepartmentsWithSubdepartmentsQuery } from '@/api';
import { useActionLink } from '@/hooks/useActionLink';
import { useNavigator } from '@/hooks/useNavigator';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { requiredContext } from '@/utils/requiredContext';

function useDepartmentsState() {
  const { back } = useNavigator();
  const storeId = useConsumer().favoriteStore?.id;
  const [searchValue, handleChangeSearchValue] = useState('');
  // Without a store the query is skipped, so the fallback id isn't sent. The departments then stay
  // undefined, and hasStore tells the list why.
  const query = useDepartmentsWithSubdepartmentsQuery({
    variables: { storeId: storeId ?? '' },
    skip: !storeId,
    fetchPolicy: 'cache-first',
    notifyOnNetworkStatusChange: true,
  });
  const openAction = useActionLink();
  const searchText = searchValue.toLowerCase();

  // The filter ignores case: "be" keeps "Beverages". A department without a name only remains
  // while nothing is typed.
  return {
    ...query,
    hasStore: Boolean(storeId),
    departments: query.data?.store?.departments?.filter(({ name }) => (name ?? '').toLowerCase().includes(searchText)),
    searchValue,
    handleChangeSearchValue,
    /** Opens a department as the home does, because a landing page among them is only found by its slug. */
    handleSelectDepartment: ({ id, slug }: { id: string; slug: string | null }) =>
      openAction({ __typename: 'ActionViewDepartment', departmentId: id, slug }),
    handleGoBack: back,
  };
}

export const [DepartmentsContext, useDepartments] =
  requiredContext<ReturnType<typeof useDepartmentsState>>('DepartmentsProvider');

export function DepartmentsProvider({ children }: { children: ReactNode }) {
  return <DepartmentsContext value={useDepartmentsState()}>{children}</DepartmentsContext>;
}
