import { Container } from '@/components/Container/Container';
import { Shimmer } from '@/components/Shimmer/Shimmer';

/** The placeholder of a product card. */
export const ProductShimmer = () => (
  <Container
    width="100%"
    maxWidth={230}
    height={230}
    alignSelf="center"
    alignItems="center"
    p="t3"
    gap="t2"
    bg="white"
    borderRadius={8}
  >
    <Shimmer width={90} height={80} style={{ marginTop: 20, marginBottom: 42 }} />
    <Shimmer width={110} height={12} delay={400} />
    <Shimmer width={80} height={12} delay={400} />
    <Shimmer width={40} height={16} delay={400} />
  </Container>
);
