/*
 * Draws a short text on a rounded background, with height, padding and colours looked up in the
 * theme by size and variant. Colours passed as props win over the variant's, and other props go to
 * the container after the defaults, so they can override them.
 */
import type { ReactNode } from 'react';
import { Container, type ContainerProps } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { useTheme, type Color } from '@/theme';

export interface TagProps extends Omit<ContainerProps, 'children' | 'size'> {
  /** Shown as it is, without translation. */
  children?: ReactNode;
  size?: 'xs' | 'sm' | 'md';
  variant?: 'default' | 'primary' | 'secondary';
  color?: Color;
  bgColor?: Color;
  numberOfLines?: number;
}

/** A pill with a short text. */
export function Tag({ children, size = 'md', variant = 'default', color, bgColor, numberOfLines, ...props }: TagProps) {
  const { sizes, variants } = useTheme().components.tag;
  // The height is also the corner radius, which keeps the ends fully round up to twice that
  // height: with 24, a pill of two lines may be 48 high.
  const { height, paddingHorizontal } = sizes[size];
  const colors = variants[variant];
  return (
    <Container
      accessibilityRole="text"
      alignItems="center"
      justifyContent="center"
      minHeight={height}
      px={paddingHorizontal}
      borderRadius={height}
      bg={bgColor ?? colors?.backgroundColor}
      {...props}
    >
      <Text raw fontSize={size} color={color ?? colors?.color} numberOfLines={numberOfLines}>
        {children}
      </Text>
    </Container>
  );
}
