import { useState } from 'react';
import type { DepartmentsCarouselQuery } from '@/api/types.generated';
import { Container } from '@/components/Container/Container';
import { Image } from '@/components/Image/Image';
import { ImageNotFound } from '@/components/ImageNotFound/ImageNotFound';
import { Text } from '@/components/Text/Text';
import { useTheme } from '@/theme';

export type Department = NonNullable<NonNullable<DepartmentsCarouselQuery['store']>['departments']>[number];

/** A department's round picture over its name. */
export function RoundedDepartment({ name, avatarImage }: Pick<Department, 'name' | 'avatarImage'>) {
  const [hasFailed, setHasFailed] = useState(false);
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
        {avatarImage && !hasFailed ? (
          <Image source={{ uri: avatarImage }} resizeMode="contain" size={60} onError={() => setHasFailed(true)} />
        ) : (
          <ImageNotFound size={36} withLabel={false} />
        )}
      </Container>
      <Text raw mt="t1" numberOfLines={1} textAlign="center" fontSize="xs">
        {name}
      </Text>
    </Container>
  );
}
