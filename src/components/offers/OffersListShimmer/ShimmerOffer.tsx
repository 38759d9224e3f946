/*
 * Draws a card with a square for the picture and two bars for the text, beside each other if `lg`
 * is set and stacked otherwise. The bars start later than the square, by a shared delay.
 */
import { Card } from '@/components/Card/Card';
import { Container } from '@/components/Container/Container';
import { Shimmer } from '@/components/Shimmer/Shimmer';
import { LAG } from '@/components/Shimmer/clock';

export interface ShimmerOfferProps {
  /** For a horizontal card. */
  lg?: boolean;
  /**
   * Both the width and the height of the square.
   */
  imageSize?: number;
}

/**
 * Shared by all three shapes; the first bar overrides the bottom margin with 12.
 */
const part = { margin: 4 };

/** The placeholder of an offer. */
export const ShimmerOffer = ({ lg = false, imageSize = 100 }: ShimmerOfferProps) => (
  <Card flexGrow={1} flexShrink={1} maxWidth="85%" p="t2" mr="t2" flexDirection={lg ? 'row' : 'column'}>
    <Container alignItems="center" mb="t2">
      <Shimmer width={imageSize} height={imageSize} style={part} />
    </Container>
    <Container>
      <Shimmer delay={LAG} width={110} height={20} style={[part, { marginBottom: 12 }]} />
      <Shimmer delay={LAG} width={80} height={20} style={part} />
    </Container>
  </Card>
);
