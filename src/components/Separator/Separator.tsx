import { Container, type ContainerProps } from '@/components/Container/Container';
import type { Color } from '@/theme';

interface SeparatorProps extends Omit<ContainerProps, 'children' | 'bg'> {
  dir?: 'horizontal' | 'vertical';
  color?: Color;
}

/** A thin line across the full width or height of its parent. */
export function Separator({ dir = 'horizontal', color = 'gray.200', ...props }: SeparatorProps) {
  return (
    <Container alignSelf="stretch" {...{ [dir === 'horizontal' ? 'height' : 'width']: 1 }} bg={color} {...props} />
  );
}
