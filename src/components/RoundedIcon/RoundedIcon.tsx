/*
 * Centres an icon in a bordered circle whose radius is half of `containerSize`. Either the store's
 * drawing or an `AwesomeIcon` goes inside; for the drawing, `name` has no further effect.
 */
import { AwesomeIcon, type AwesomeIconProps } from '@/components/AwesomeIcon/AwesomeIcon';
import { Container } from '@/components/Container/Container';
import { Images } from '@/resources/images';
import { useTheme, type FontSize } from '@/theme';

interface RoundedIconProps {
  name: string;
  /** "Svg" shows the drawing of a store, as does the name "store". */
  type?: AwesomeIconProps['type'] | 'Svg';
  containerSize?: number;
  /**
   * A key of the theme's font sizes, not a number: `AwesomeIcon` takes the key itself, the drawing
   * the size looked up from it.
   */
  iconSize?: FontSize;
}

/** An icon in a thin circle. */
export function RoundedIcon({ name, type = 'solid', containerSize = 60, iconSize = '3xl' }: RoundedIconProps) {
  const { fontSizes } = useTheme();
  const size = fontSizes[iconSize];
  return (
    <Container
      size={containerSize}
      alignItems="center"
      justifyContent="center"
      borderRadius={containerSize / 2}
      borderWidth={1}
      borderColor="rgba(0, 0, 0, 0.1)"
    >
      {type === 'Svg' || name === 'store' ? (
        <Images.Store width={size} height={size} />
      ) : (
        <AwesomeIcon icon={name} type={type} size={iconSize} />
      )}
    </Container>
  );
}
