/*
 * Renders `itemCount` placeholder rows until `visible` is true, then the children in their place.
 */
import type { ReactNode } from 'react';
import { ShimmerListItem, type ShimmerListItemProps } from '@/components/ShimmerListItem/ShimmerListItem';

interface ShimmerListProps extends ShimmerListItemProps {
  /**
   * Left out, it counts as false: the placeholders stay and the children don't render.
   */
  visible?: boolean;
  children?: ReactNode;
  itemCount?: number;
}

/** Placeholder rows for a list that is still loading. */
export const ShimmerList = ({
  visible = false,
  children,
  itemCount = 3,
  showAvatar = true,
  showSubtitle = true,
}: ShimmerListProps) =>
  visible
    ? children
    : Array.from({ length: itemCount }, (_, index) => (
        <ShimmerListItem key={index} showAvatar={showAvatar} showSubtitle={showSubtitle} />
      ));
