import type { ReactNode } from 'react';
import { Shimmer, type ShimmerBox } from '@/components/Shimmer/Shimmer';

interface ShimmerLoaderProps extends ShimmerBox {
  visible?: boolean;
  children?: ReactNode;
}

/** Holds the place of its children until they are there to be seen. */
export const ShimmerLoader = ({ visible = false, children, ...box }: ShimmerLoaderProps) =>
  visible ? children : <Shimmer {...box} />;
