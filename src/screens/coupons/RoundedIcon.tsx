/*
 * Draws a bordered circle around a tinted picture or, without one, a glyph, and can lay a diagonal
 * bar across it. `color` paints the ring and the bar; what's inside takes `iconColor`, which falls
 * back to `color`. Theme names for size and colour go straight to the glyph, but are resolved
 * first for the picture.
 */
import type { ImageSourcePropType } from 'react-native';
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Container } from '@/components/Container/Container';
import { Image } from '@/components/Image/Image';
import { useColorString, useTheme, type Color, type FontSize } from '@/theme';

export interface RoundedIconProps {
  /** A picture to tint, used instead of the glyph. */
  source?: ImageSourcePropType;
  icon?: string;
  iconSize?: FontSize;
  color: Color;
  iconColor?: Color;
  size?: number;
  /**
   * Also shortens the bar: by default it's 85 - 7 = 78 wide.
   */
  borderWidth?: number;
  /** Strikes the icon through. */
  showNegative?: boolean;
}

/** An icon in a ring. */
export function RoundedIcon({
  source,
  icon = 'info',
  iconSize = '5xl',
  color,
  iconColor = color,
  size = 85,
  borderWidth = 7,
  showNegative = false,
}: RoundedIconProps) {
  const { fontSizes } = useTheme();
  // Resolved here because a hook can't be called inside the branch that draws the picture.
  const tintColor = useColorString(iconColor);
  return (
    <Container
      size={size}
      alignItems="center"
      justifyContent="center"
      borderRadius={85}
      borderWidth={borderWidth}
      borderColor={color}
    >
      {source ? (
        <Image source={source} alt="" size={fontSizes[iconSize]} resizeMode="contain" style={{ tintColor }} />
      ) : (
        <AwesomeIcon icon={icon} size={iconSize} color={iconColor} />
      )}
      {showNegative && (
        <Container
          position="absolute"
          width={size - borderWidth}
          height={7}
          bg={color}
          style={{ transform: [{ rotate: '45deg' }] }}
        />
      )}
    </Container>
  );
}
