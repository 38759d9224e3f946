import { Container, type ContainerProps } from '@/components/Container/Container';
import { Separator } from '@/components/Separator/Separator';
import { Text } from '@/components/Text/Text';

/** A small title, already translated, between two lines. */
export const RuledTitle = ({ children, ...props }: Omit<ContainerProps, 'children'> & { children: string }) => (
  <Container flexDirection="row" alignItems="center" gap="t3" py="t3" {...props}>
    <Separator flex={1} alignSelf="center" color="gray.300" />
    <Text raw role="heading" flexShrink={1} fontSize="xs" fontWeight="600" color="gray.600" textAlign="center">
      {children}
    </Text>
    <Separator flex={1} alignSelf="center" color="gray.300" />
  </Container>
);
