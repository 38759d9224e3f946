/*
 * Lays out a round avatar beside a title and a subtitle, and staggers their sweeps.
 */
import { Container } from '@/components/Container/Container';
import { LAG } from '@/components/Shimmer/clock';
import { Shimmer } from '@/components/Shimmer/Shimmer';

export interface ShimmerListItemProps {
  /**
   * With an avatar, the title's sweep starts 400 ms later, together with the subtitle's. Without
   * one, the title starts at 0.
   */
  showAvatar?: boolean;
  showSubtitle?: boolean;
}

/** The placeholder of one row. The sweep passes through it from start to end. */
export const ShimmerListItem = ({ showAvatar, showSubtitle }: ShimmerListItemProps) => (
  <Container flexDirection="row" mb="t4">
    {showAvatar && <Shimmer width={60} height={60} style={{ borderRadius: 30, marginRight: 10 }} />}
    <Container flexShrink={1} justifyContent="center">
      <Shimmer delay={showAvatar ? LAG : 0} style={{ marginBottom: 5 }} />
      {showSubtitle && <Shimmer delay={LAG} />}
    </Container>
  </Container>
);
