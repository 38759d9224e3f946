/*
 * Switches between a row of equal placeholders and the real content. Props it doesn't use itself
 * go to every placeholder.
 */
import type { ReactNode } from 'react';
import { Container, type ContainerProps } from '@/components/Container/Container';
import { ShimmerOffer, type ShimmerOfferProps } from './ShimmerOffer';

interface OffersListShimmerProps extends ShimmerOfferProps {
  visible?: boolean;
  children?: ReactNode;
  /**
   * How many placeholders to draw, 3 by default.
   */
  length?: number;
  /**
   * Pads the placeholder row only; the children are returned without a container.
   */
  pl?: ContainerProps['pl'];
}

/** A row of placeholders until its children are `visible`. */
export const OffersListShimmer = ({
  visible = false,
  children,
  length = 3,
  pl = 't0',
  ...offer
}: OffersListShimmerProps) =>
  visible ? (
    children
  ) : (
    <Container flexDirection="row" py="t2" pl={pl}>
      {Array.from({ length }, (_, index) => (
        <ShimmerOffer key={index} {...offer} />
      ))}
    </Container>
  );
