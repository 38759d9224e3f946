/*
 * Draws the frame of a products group with grey shapes for the icon, title, pictures and footer.
 * It borrows the real group's frame and column counts, so that the layout holds still when the
 * content arrives.
 */
import { Container } from '@/components/Container/Container';
import { Shimmer } from '@/components/Shimmer/Shimmer';
import { LAG } from '@/components/Shimmer/clock';
import { useBreakpointValue } from '@/theme';
import { groupFrame } from './ProductsGroup';

/**
 * The width is an equal share of the row, and the automatic height leaves the aspect ratio to make
 * it a square.
 */
const square = { flex: 1, height: 'auto', aspectRatio: 1, borderRadius: 8 } as const;

/** The placeholder of a `ProductsGroup`. */
export const ProductsGroupShimmer = ({ hasFooter = true }) => (
  <Container {...groupFrame}>
    <Container flexDirection="row" alignItems="center" gap="t2">
      <Shimmer width={28} height={28} style={{ borderRadius: 14 }} />
      <Shimmer width={150} height={12} />
    </Container>
    <Container flexDirection="row" gap="t2">
      {Array.from({ length: useBreakpointValue({ base: 4, md: 5 }) }, (_, index) => (
        <Shimmer key={index} delay={LAG} style={square} />
      ))}
    </Container>
    {hasFooter && <Shimmer height={18} delay={LAG} style={{ width: '100%' }} />}
  </Container>
);
