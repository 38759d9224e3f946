/*
 * Placeholder for the history while its first page loads. The first card mimics the active order
 * and the second a row of the list, so the layout hardly jumps when the orders arrive.
 */
import { Card } from '@/components/Card/Card';
import { Container } from '@/components/Container/Container';
import { Shimmer } from '@/components/Shimmer/Shimmer';

export const OrdersShimmer = () => (
  <Container gap="t6">
    <Card gap="t6" borderRadius={8}>
      <Shimmer width={80} />
      <Shimmer width={160} height={40} />
      <Shimmer height={48} style={{ width: '100%' }} />
    </Card>
    <Card gap="t4" borderRadius={8}>
      <Container flexDirection="row" justifyContent="space-between">
        <Shimmer width={140} />
        <Shimmer width={80} />
      </Container>
      <Shimmer height={28} style={{ width: '60%' }} />
      <Container flexDirection="row" alignItems="center" justifyContent="space-between">
        <Shimmer width={140} />
        <Shimmer width={24} height={24} style={{ borderRadius: 12 }} />
      </Container>
    </Card>
  </Container>
);
