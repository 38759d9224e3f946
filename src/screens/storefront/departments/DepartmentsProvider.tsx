import { useState, type ReactNode } from 'react';
import { useDepartmentsWithSubdepartmentsQuery } from '@/api';
import { useNavigator } from '@/hooks/useNavigator';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { requiredContext } from '@/utils/requiredContext';

function useDepartmentsState() {
  const { back, navigate } = useNavigator();
  const storeId = useConsumer().favoriteStore?.id ?? '';
  const [searchValue, handleChangeSearchValue] = useState('');
  const [notFoundDepartmentImage, setNotFound] = useState<readonly string[]>([]);
  const { data, loading, error, refetch } = useDepartmentsWithSubdepartmentsQuery({
    variables: { storeId },
    fetchPolicy: 'cache-first',
    notifyOnNetworkStatusChange: true,
  });
  const wanted = searchValue.toLowerCase();

  return {
    departments: data?.store?.departments?.filter(({ name }) => (name ?? '').toLowerCase().includes(wanted)),
    loading,
    error,
    refetch,
    searchValue,
    handleChangeSearchValue,
    handleSelectDepartment: ({ id }: { id: string }) => navigate('search', { departmentId: id }),
    handleGoBack: back,
    /** Kept here, so that a row that the filter brings back doesn't ask for its broken picture again. */
    notFoundDepartmentImage,
    addNotFoundDepartmentImage: (id: string) => setNotFound((known) => [...known, id]),
  };
}

export const [DepartmentsContext, useDepartments] =
  requiredContext<ReturnType<typeof useDepartmentsState>>('DepartmentsProvider');

export function DepartmentsProvider({ children }: { children: ReactNode }) {
  return <DepartmentsContext value={useDepartmentsState()}>{children}</DepartmentsContext>;
}
