import { Container } from '@/components/Container/Container';
import { LAG } from '@/components/Shimmer/clock';
import { Shimmer as Bar } from '@/components/Shimmer/Shimmer';

/** The placeholder of one department. */
export const Shimmer = () => (
  <Container maxWidth={60} height={80} mx="t3/2">
    <Bar width={60} height={60} style={{ borderRadius: 30 }} />
    <Bar width={60} delay={LAG} style={{ marginTop: 4 }} />
  </Container>
);
