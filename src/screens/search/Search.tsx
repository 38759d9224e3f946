/*
 * Shows a product search: a bar for text and filters, a category selector, and the results. The
 * search state lives in SearchProvider, and both SearchScreen and Results read it through
 * useSearch, so they always see the same criteria. Handlers from that state go down to the
 * children, and a new text, category or filter comes back as changed criteria and products.
 */
import { ScrollView } from 'react-native';
import { FloatCart } from '@/components/cart/FloatCart/FloatCart';
import { ProductList } from '@/components/catalogue/ProductList/ProductList';
import { NegativeScreen } from '@/components/NegativeScreen/NegativeScreen';
import { CategorySelector } from '@/components/search/CategorySelector/CategorySelector';
import { SearchBar } from '@/components/search/SearchBar/SearchBar';
import { SearchFrame } from '@/components/search/SearchFrame/SearchFrame';
import { TryAgain } from '@/components/TryAgain/TryAgain';
import { findDepartment, type SearchParams } from './searchParams';
import { SearchProvider, useSearch } from './SearchProvider';

export const Search = () => (
  <SearchProvider>
    <SearchScreen />
  </SearchProvider>
);

function SearchScreen() {
  const { searchParams, hasCriteria, categories, ...search } = useSearch();
  // The slug goes first because landing pages share one departmentId, and the provider lists them
  // under their slugs. If the id belongs to a child, both the parent and the child come back, and
  // both are marked in the selector.
  const { department, child } = findDepartment(categories, searchParams.slugPage ?? searchParams.departmentId);

  // Results needs hasCriteria: the query is skipped without it, so zero records and no loading
  // would read as nothing found.
  return (
    <SearchFrame Footer={<FloatCart />}>
      <SearchBar
        showBarcode
        autoFocus={!hasCriteria}
        initialSearch={searchParams.search}
        onSearch={search.onSearch}
        filters={search.filters}
        onApplyFilters={search.onFilter}
      />
      {search.showsCategories && (
        <CategorySelector
          categories={categories}
          isLoading={search.areCategoriesAwaited}
          categoryId={department?.id}
          subCategoryId={child?.id}
          onChangeSelection={search.onChangeCategory}
          mb="t2"
        />
      )}
      {hasCriteria && <Results selectedCategory={(child ?? department)?.name} />}
    </SearchFrame>
  );
}

function Results({ selectedCategory }: { selectedCategory?: string | null }) {
  const { searchParams, records, isLoading, ...search } = useSearch();
  // Must precede the check for zero records, since a failure without data also leaves records at
  // 0.
  if (search.isFailed) return <TryAgain onPress={search.onRefetch} />;
  // Records are 0 during the first load too, hence the check of isLoading.
  if (!isLoading && records === 0) return <NotFound {...searchParams} />;
  return (
    <ProductList
      products={search.products}
      loading={isLoading}
      totalFound={records}
      searchedText={searchParams.search}
      selectedCategory={selectedCategory}
      onGetMore={search.onFetchMore}
      loadingMore={search.isLoadingMore}
      hasPageFailed={search.hasPageFailed}
      onRefresh={search.onRefetch}
      isRefreshing={search.isRefetching}
    />
  );
}

const NotFound = ({ departmentId, search }: SearchParams) => (
  <ScrollView contentContainerStyle={{ flexGrow: 1, paddingBottom: 60 }} keyboardShouldPersistTaps="handled">
    <NegativeScreen
      bg="transparent"
      iconProps={{ icon: 'magnifying-glass', size: '8xl' }}
      title={departmentId ? 'screen.search.filter.title' : 'screen.search.not_found_title'}
      titleStyle={{ i18nProps: { term: search }, maxWidth: '100%' }}
      subtitle={departmentId ? 'screen.search.filter.subtitle' : 'screen.search.not_found_subtitle'}
    />
  </ScrollView>
);
