/*
 * Swaps the sums for a fixed outline: three small rows, a separator and a larger row for the
 * total. The outline doesn't depend on how many rows will follow.
 */
import type { ReactNode } from 'react';
import { Container } from '@/components/Container/Container';
import { Separator } from '@/components/Separator/Separator';
import { LAG } from '@/components/Shimmer/clock';
import { Shimmer } from '@/components/Shimmer/Shimmer';

/** Shows placeholders until the sums are `visible`. */
export const ShimmerTotalizer = ({ visible, children }: { visible: boolean; children?: ReactNode }) =>
  visible ? (
    children
  ) : (
    <>
      <ShimmerSubtotals isSubTotal />
      <ShimmerSubtotals isSubTotal />
      <ShimmerSubtotals isSubTotal />
      <Separator />
      <ShimmerSubtotals />
    </>
  );

/**
 * One bar stands for the label and one for the amount, whose shimmer is delayed by `LAG`. Without
 * `isSubTotal`, the bars are larger and have a margin above, like a total.
 */
const ShimmerSubtotals = ({ isSubTotal = false }: { isSubTotal?: boolean }) => (
  <Container flexDirection="row" justifyContent="space-between" mt={isSubTotal ? 't0' : 't4'}>
    <Shimmer width={isSubTotal ? 100 : 120} height={isSubTotal ? 15 : 20} />
    <Shimmer width={isSubTotal ? 70 : 80} height={isSubTotal ? 15 : 20} delay={LAG} />
  </Container>
);
