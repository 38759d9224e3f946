/*
 * Draws a department as a circle with its picture, or a substitute if there's none, and its name
 * on one line below. It doesn't handle presses, so that's up to whatever wraps it.
 */
import type { DepartmentsCarouselQuery } from '@/api/types.generated';
import { Container } from '@/components/Container/Container';
import { ImageOrNotFound } from '@/components/ImageOrNotFound/ImageOrNotFound';
import { Text } from '@/components/Text/Text';
import { useTheme } from '@/theme';

/**
 * One entry of the query's list. Both the store and its departments can be null there, so both are
 * stripped before indexing.
 */
export type Department = NonNullable<NonNullable<DepartmentsCarouselQuery['store']>['departments']>[number];

/** A department's round picture above its name. */
export function RoundedDepartment({ name, avatarImage }: Pick<Department, 'name' | 'avatarImage'>) {
  // The circle's colours come from the theme's settings for the departments carousel.
  const { colorScheme } = useTheme().components.departmentsCarousel;
  return (
    <Container alignItems="center" minHeight={80}>
      <Container
        size={60}
        borderRadius={30}
        overflow="hidden"
        alignItems="center"
        justifyContent="center"
        colorScheme={colorScheme}
        schemeMode="light"
      >
        <ImageOrNotFound url={avatarImage} resizeMode="contain" size={60} notFoundSize={36} />
      </Container>
      <Text raw mt="t1" numberOfLines={1} textAlign="center" fontSize="xs">
        {name}
      </Text>
    </Container>
  );
}
