import type { ReactNode } from 'react';
import { Shimmer, type ShimmerBox } from '@/components/Shimmer/Shimmer';

interface ShimmerLoaderProps extends ShimmerBox {
  visible?: boolean;
  children?: ReactNode;
}

/** Shows a placeholder until its children are `visible`. */
export const ShimmerLoader = ({ visible = false, children, ...box }: ShimmerLoaderProps) =>
  visible ? children : <Shimmer {...box} />;
