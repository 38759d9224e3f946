/*
 * Converts search criteria between their three forms: route params, the SearchParams that the
 * product query takes, and the filters that the shopper edits. fromRoute makes the first criteria,
 * filtersOf presents them together with the facets of the results, and withSelection merges the
 * shopper's choice back in. The functions are pure, so the caller keeps the state.
 */
import { ProductSortByType } from '@/api/enums.generated';
import type { ProductsListQuery } from '@/api/types.generated';
import type { Category } from '@/components/search/CategorySelector/CategorySelector';
import { FilterType, type Filters, type FilterSelection } from '@/components/search/Filter/filters';
import type { RouteParams } from '@/hooks/routes';

/**
 * These fields are spread into the variables of the product query, so their names must match it.
 */
export interface SearchParams {
  sortBy?: ProductSortByType;
  /**
   * May also be the id of a subdepartment, which fromRoute prefers over its parent's.
   */
  departmentId?: string;
  search?: string;
  brandIds?: string[];
  slugPage?: string;
  price?: { minimumPrice: number; maximumPrice: number };
}

/** The brands and the price range of the results. */
export type Facets = NonNullable<NonNullable<ProductsListQuery['ecommerceProducts']>['meta']>;

export function fromRoute(params: RouteParams['search']): SearchParams {
  const { q, departmentId, subdepartmentId, sortBy, brandIds, minimumPrice, maximumPrice, slugPage } = params;
  return {
    sortBy: sortBy ?? ProductSortByType.RELEVANCE,
    departmentId: subdepartmentId ?? departmentId,
    search: q,
    brandIds,
    slugPage,
    price: minimumPrice && maximumPrice ? { minimumPrice, maximumPrice } : undefined,
  };
}

/**
 * Keeps the text, department and slug. A missing sort order or price range leaves the current one,
 * but missing brands clear the chosen ones.
 */
export function withSelection(current: SearchParams, { sort_by, brands = [], prices }: FilterSelection): SearchParams {
  const [low, high] = prices ?? [];
  // Here low and high are option objects, so a price of 0 is kept, unlike in fromRoute.
  return {
    ...current,
    sortBy: (sort_by?.[0]?.value as ProductSortByType | undefined) ?? current.sortBy,
    brandIds: brands.flatMap(({ id }) => id ?? []),
    price: low && high ? { minimumPrice: Number(low.value), maximumPrice: Number(high.value) } : current.price,
  };
}

/**
 * Rounds outwards so that no product at either end falls outside: 2.49 and 30.1 become 2 and 31.
 */
const wholeRange = (low: number, high: number) => [{ value: Math.floor(low) }, { value: Math.ceil(high) }];

/**
 * Without facets, only sorting is offered.
 */
export function filtersOf({ sortBy, brandIds, price }: SearchParams, facets?: Facets): Filters {
  const brands = (facets?.brands ?? []).map(({ id, name }) => ({ id, value: name ?? '' }));
  const { minimumPrice, maximumPrice } = facets?.price ?? {};
  const filters: Filters = {
    sort_by: {
      type: FilterType.SINGLE_CHOICE,
      options: Object.values(ProductSortByType).map((value) => ({ value })),
      initialSelection: { value: sortBy ?? ProductSortByType.RELEVANCE },
      default: { value: ProductSortByType.RELEVANCE },
    },
  };
  // Only brands among the facets can be preselected, and one without a name never is.
  if (brands.length)
    filters.brands = {
      type: FilterType.MULTIPLE_SELECTION,
      options: brands,
      initialSelection: brands.filter(({ id, value }) => value && brandIds?.includes(id)),
      default: [],
      showBadgeIfNotDefault: true,
      raw: true,
    };
  // Needs both limits, and neither may be 0. The default is rounded like the selection, so an
  // untouched range equals it and shows no badge.
  if (minimumPrice && maximumPrice)
    filters.prices = {
      type: FilterType.SLIDER,
      options: [{ value: minimumPrice }, { value: maximumPrice }],
      initialSelection: wholeRange(price?.minimumPrice ?? minimumPrice, price?.maximumPrice ?? maximumPrice),
      default: wholeRange(minimumPrice, maximumPrice),
      showBadgeIfNotDefault: true,
      raw: true,
    };
  return filters;
}

/** Finds the department with this id, or the one that has a child with it. */
export function findDepartment(
  categories: readonly Category[],
  id?: string,
): { department?: Category; child?: Category } {
  const hasId = (category: Category) => category.id === id;
  // Departments are tried before any children, so a match at the top level returns no child.
  const department = categories.find(hasId);
  if (department) return { department };
  const parent = categories.find(({ children }) => children?.some(hasId));
  return { department: parent, child: parent?.children?.find(hasId) };
}
