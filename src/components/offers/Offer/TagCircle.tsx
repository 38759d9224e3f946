/*
 * Draws the round badge behind an offer's icon tags and says where on the picture a tag goes. Both
 * read `tagSizes`, so a tag's circle, icon and distance from the corner change together.
 */
import { AwesomeIcon, type AwesomeIconProps } from '@/components/AwesomeIcon/AwesomeIcon';
import { Container } from '@/components/Container/Container';
import type { FontSize, KitStyleProps } from '@/theme';
import { useCardAccent } from './useCardAccent';

export type TagSize = 'sm' | 'lg';

/**
 * `circle` is the side of the square and also its corner radius, and any radius of half the side
 * or more gives a full circle. `offset` is the distance from the top and from the chosen side.
 */
export const tagSizes: Record<TagSize, { circle: number; offset: number; icon: FontSize }> = {
  sm: { circle: 24, offset: 8, icon: 'lg' },
  lg: { circle: 40, offset: 0, icon: '4xl' },
};

/** Returns the position of a tag on the picture. */
export const tagPosition = (size: TagSize, side: 'left' | 'right'): KitStyleProps => ({
  position: 'absolute',
  top: tagSizes[size].offset,
  [side]: tagSizes[size].offset,
});

interface TagCircleProps {
  size: TagSize;
  icon: string;
  iconType?: AwesomeIconProps['type'];
}

export function TagCircle({ size, icon, iconType }: TagCircleProps) {
  const accent = useCardAccent();
  const { circle, icon: iconSize } = tagSizes[size];
  return (
    <Container
      size={circle}
      borderRadius={circle}
      borderWidth={1}
      borderColor={accent}
      bg="backgroundDefault"
      alignItems="center"
      justifyContent="center"
    >
      <AwesomeIcon icon={icon} type={iconType} size={iconSize} color={accent} />
    </Container>
  );
}
