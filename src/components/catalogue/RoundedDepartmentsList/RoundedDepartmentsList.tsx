/*
 * Shows a row of departments that open on a press, with shimmering placeholders until there's
 * something to show. One hook fetches the current store's departments, while the rendered ones are
 * read from the cache through a second hook. Both take the same storeId and skip, so these must be
 * changed together.
 */
import { DEPARTMENTS_CAROUSEL_QUERY, useDepartmentsCarouselQuery } from '@/api/catalogue/DepartmentsCarousel';
import { useCachedQuery } from '@/client/local/useCachedQuery';
import { Carousel } from '@/components/Carousel/Carousel';
import { Container } from '@/components/Container/Container';
import { Touchable } from '@/components/Touchable/Touchable';
import { useActionLink } from '@/hooks/useActionLink';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { useBreakpointValue, type KitStyleProps } from '@/theme';
import { RoundedDepartment } from './RoundedDepartment';
import { Shimmer } from './Shimmer';

const placeholders = Array.from({ length: 10 }, (_, index) => String(index));

/** The departments of the selected store; nothing if it has none. */
export function RoundedDepartmentsList(props: KitStyleProps) {
  // A fraction leaves part of the next department in view: 5.7 shows five and a piece of the
  // sixth.
  const slidesPerView = useBreakpointValue({ base: 5, sm: 5.7, md: 7.5, lg: 9.5, xl: 11.5, '2xl': 12 });
  const openAction = useActionLink();
  // The empty id stands for no store and makes both queries skip.
  const storeId = useConsumer().favoriteStore?.id ?? '';
  const query = useDepartmentsCarouselQuery({
    variables: { storeId },
    skip: !storeId,
    fetchPolicy: 'cache-and-network',
    nextFetchPolicy: 'cache-first',
    onError: console.error,
  });
  // From the cache: saved data shows while it's refetched, and stays if that fails.
  const data = useCachedQuery(DEPARTMENTS_CAROUSEL_QUERY, { variables: { storeId }, skip: !storeId });
  // A refetch with saved data doesn't count as loading, so the placeholders don't replace
  // departments already shown.
  const loading = query.loading && !data;
  const departments = data?.store?.departments ?? [];

  // Covers a missing store, an empty answer and a failed request with nothing saved.
  if (!loading && !departments.length) return null;
  // At 5.7 slides per view, six departments use that number, while five pass undefined because
  // they don't exceed it.
  return (
    <Container {...props} minHeight={80}>
      {loading ? (
        <Carousel
          data={placeholders}
          keyExtractor={(index) => index}
          renderItem={() => <Shimmer />}
          paddingHorizontal="t4"
          slidesPerView={slidesPerView}
        />
      ) : (
        <Carousel
          data={departments}
          keyExtractor={({ id, slug }) => `${id}-${slug}`}
          renderItem={(department) => (
            <Touchable
              accessibilityLabel={department.name ?? undefined}
              onPress={() =>
                openAction({ __typename: 'ActionViewDepartment', departmentId: department.id, slug: department.slug })
              }
            >
              <RoundedDepartment {...department} />
            </Touchable>
          )}
          spaceBetween="t2"
          paddingHorizontal="t4"
          slidesPerView={departments.length > slidesPerView ? slidesPerView : undefined}
        />
      )}
    </Container>
  );
}
