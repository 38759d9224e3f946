import { Container } from '@/components/Container/Container';
import { Shimmer as Bar } from '@/components/Shimmer/Shimmer';
import { LAG } from '@/components/Shimmer/clock';

/** The placeholder of a step: its picture, title, text and buttons. */
export const Shimmer = () => (
  <Container flex={1} alignItems="center" justifyContent="center" bg="white">
    <Bar width={300} height={200} style={{ borderRadius: 6 }} />
    <Bar width={300} height={30} delay={LAG} style={{ marginTop: 60 }} />
    <Bar width={300} height={16} delay={LAG} style={{ marginTop: 20 }} />
    <Bar width={300} height={16} delay={LAG} style={{ marginTop: 12 }} />
    <Bar width={80} height={16} delay={LAG} style={{ marginTop: 12 }} />
    <Bar width={300} height={50} style={{ marginTop: 64 }} />
    <Bar width={200} height={20} style={{ marginTop: 12 }} />
  </Container>
);
