/*
 * Switches between the real content and three placeholder lines, so a card has a plausible height
 * before its data arrives. The caller owns the loading state and passes it in inverted, as
 * visible. The children aren't mounted until then.
 */
import type { ReactNode } from 'react';
import { Container } from '@/components/Container/Container';
import { Separator } from '@/components/Separator/Separator';
import { LAG } from '@/components/Shimmer/clock';
import { Shimmer } from '@/components/Shimmer/Shimmer';

/** Shows placeholders until the lines are `visible`. */
export const ShimmerCartItems = ({ visible, children }: { visible: boolean; children?: ReactNode }) =>
  visible ? (
    children
  ) : (
    <>
      <ShimmerCartItem />
      <ShimmerCartItem />
      <ShimmerCartItem />
    </>
  );

/**
 * Imitates a line with a square for the picture, bars for the texts and a separator below. Each
 * block but the square gets the shared delay, so they run behind it.
 */
const ShimmerCartItem = () => (
  <>
    <Container flexDirection="row" gap="t5">
      <Shimmer width={65} height={65} />
      <Container flex={1} gap="t5/2">
        <Shimmer delay={LAG} />
        <Container flexDirection="row" gap="t5/2">
          <Shimmer delay={LAG} width={120} height={30} />
          <Shimmer delay={LAG} width={70} style={{ flexShrink: 1 }} />
        </Container>
      </Container>
    </Container>
    <Container flexDirection="row" gap="t5" mt="t5/2">
      <Shimmer delay={LAG} height={30} style={{ flex: 1 }} />
      <Shimmer delay={LAG} height={30} style={{ flex: 1 }} />
    </Container>
    <Separator my="t4" />
  </>
);
