/*
 * Keeps the state of the offers screen and runs the queries for its two tabs. The club and the
 * exclusive tab are fetched side by side with the same search and filters, and the selected one
 * supplies what the screen shows. The chosen department belongs to one tab, so the other is
 * fetched for all departments. Everything is shared through one context, which `OffersProvider`
 * fills.
 */
import { useState, type ReactNode } from 'react';
import { SalesType, useGetDepartmentsQuery, usePaginatedSalesQuery } from '@/api';
import type { GetDepartmentsQuery } from '@/api/types.generated';
import { hasFailed, isAwaited } from '@/client/queryProgress';
import { listedTypes } from '@/components/offers/listedTypes';
import type { Category } from '@/components/search/CategorySelector/CategorySelector';
import { useNavigator } from '@/hooks/useNavigator';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { requiredContext } from '@/utils/requiredContext';
import { offerListOf } from '../offerList';
import { useOffersFilters } from '../useOffersFilters';
import { useSearchEvent } from '../useSearchEvent';

export type Tab = 'club' | 'exclusive';

/**
 * A null id sets no restriction. The category lies within the department, so a change of
 * department has to clear it.
 */
interface Choice {
  tab: Tab;
  departmentId: string | null;
  categoryId: string | null;
}

export const OFFERS_PAGE_SIZE = 10;

const allDepartments = (tab: Tab): Choice => ({ tab, departmentId: null, categoryId: null });

const categoryOf = (entry: { id: string | null; name: string | null } | null) => ({
  id: entry?.id ?? '',
  name: entry?.name ?? '',
});

/**
 * Without data there are no categories, and a department without a list of its own gets undefined
 * `children`.
 */
const parseCategories = (data?: GetDepartmentsQuery): Category[] =>
  (data?.clubDepartments ?? []).map((department) => ({
    ...categoryOf(department),
    children: department?.categories?.map(categoryOf),
  }));

interface TabSettings {
  choice: Choice;
  search: string;
  activatable: boolean;
  filterVariables: ReturnType<typeof useOffersFilters>['variables'];
}

/**
 * With 'no-cache' the response is neither read from nor written to Apollo's cache, so each tab
 * keeps its own result.
 */
const useFetchDepartments = (personalized: boolean, unit: string | null | undefined, skip: boolean) =>
  useGetDepartmentsQuery({ variables: { personalized, unit, types: listedTypes }, fetchPolicy: 'no-cache', skip });

/** Fetches the offers and the departments of one tab. */
function useTab(tab: Tab, { choice, search, activatable, filterVariables }: TabSettings) {
  const { isLoggedIn, favoriteUnit } = useConsumer();
  const unit = favoriteUnit?.id_erp;
  const personalized = tab === 'exclusive';
  // Both tabs need a favourite unit, and the exclusive one also needs a login.
  const skip = !unit || (personalized && !isLoggedIn);
  // A search covers all departments.
  const { departmentId, categoryId } = choice.tab === tab && !search ? choice : allDepartments(tab);

  const onCompleted = useSearchEvent(search);
  const sales = usePaginatedSalesQuery({
    variables: {
      page: 1,
      pageSize: OFFERS_PAGE_SIZE,
      personalized,
      activatable,
      unit,
      search,
      departmentId,
      categoryId,
      ...filterVariables,
    },
    skip,
    onCompleted,
  });
  // A list of activatable offers has no departments to choose from, so they aren't fetched.
  const departments = useFetchDepartments(personalized, unit, skip || activatable);
  const list = offerListOf(sales);

  return {
    list,
    categories: search ? [] : parseCategories(departments.data),
    areCategoriesAwaited: !search && isAwaited(departments),
    departmentId,
    categoryId,
    // Apollo's `refetch` would send even a skipped query.
    refetchOffers: skip ? undefined : sales.refetch,
    refetchDepartments: skip || activatable ? undefined : departments.refetch,
    // Sends only what has failed, so a tab that did load keeps its offers.
    retry() {
      if (hasFailed(list)) void sales.refetch();
      if (departments.error) void departments.refetch();
    },
  };
}

/**
 * Waits for each request before sending the next. An undefined entry is passed over, and a
 * rejection is swallowed so that the later requests still run and the caller gets to its last
 * step.
 */
async function runSequentially(requests: ((() => Promise<unknown>) | undefined)[]) {
  for (const request of requests) await request?.().catch(() => {});
}

function useBothTabs() {
  const { type, flash, cashback } = useNavigator<'club_offers'>().params;
  const { isLoggedIn } = useConsumer();
  const { variables: filterVariables, filters, handleApplyFilters } = useOffersFilters({ flash, cashback });
  // A link to the personalized offers counts only with a login. The tab selector is then available
  // from the start, before the exclusive list has loaded.
  const startsExclusive = isLoggedIn && type === SalesType.personalized;
  const [search, setSearch] = useState('');
  const [choice, setChoice] = useState(allDepartments(startsExclusive ? 'exclusive' : 'club'));
  const [isExclusiveAvailable, setIsExclusiveAvailable] = useState(startsExclusive);
  const [isRefreshing, setIsRefreshing] = useState(false);

  const settings = { choice, search, activatable: type === 'activatable', filterVariables };
  const club = useTab('club', settings);
  const exclusive = useTab('exclusive', settings);
  // Setting state during rendering makes React render again at once, and the check on the flag
  // prevents an endless loop. The flag is never set back, so the selector stays while a new search
  // or filter leaves the exclusive list without data.
  if (exclusive.list.data && !isExclusiveAvailable) setIsExclusiveAvailable(true);
  // After a logout the club tab shows, even if `choice` still names the exclusive one.
  const selectedType = isLoggedIn ? choice.tab : 'club';
  const { list, categories, areCategoriesAwaited, departmentId, categoryId } =
    selectedType === 'club' ? club : exclusive;

  return {
    list,
    categories,
    areCategoriesAwaited,
    selectedDepartment: { departmentId, categoryId },
    selectedType,
    hasBothTabs: isLoggedIn && isExclusiveAvailable,
    mayGetBothTabs: isLoggedIn && isAwaited(exclusive.list),
    filters,
    isRefreshing,
    onApplyFilters: handleApplyFilters,
    onSearch: setSearch,
    // Department ids aren't carried over to the other tab: it starts with all departments.
    onChangeType: (tab: Tab) => setChoice(allDepartments(tab)),
    // Level 0 is a department and clears the category; any other level sets the category within
    // the current department. Choosing department '5' and then category '7' gives both ids, and
    // choosing department '6' after that gives '6' and null.
    onChangeCategory: (id: string | null, level: number) =>
      setChoice(level === 0 ? { ...allDepartments(selectedType), departmentId: id } : { ...choice, categoryId: id }),
    /** Retries the other tab and the departments too: they have usually failed for the same reason. */
    onRetry() {
      club.retry();
      exclusive.retry();
    },
    async onRefresh() {
      setIsRefreshing(true);
      // The offers come before the departments, as they are the main content. The spinner stays
      // until the last request has settled.
      await runSequentially([
        club.refetchOffers,
        exclusive.refetchOffers,
        club.refetchDepartments,
        exclusive.refetchDepartments,
      ]);
      setIsRefreshing(false);
    },
  };
}

export const [OffersContext, useOffers] = requiredContext<ReturnType<typeof useBothTabs>>('OffersProvider');

/**
 * `useBothTabs` is called here once, so all consumers share one state and one set of queries.
 */
export const OffersProvider = ({ children }: { children: ReactNode }) => (
  <OffersContext value={useBothTabs()}>{children}</OffersContext>
);
