import { CompositionColor } from '@/api/enums.generated';
import { useColorScheme, useTheme, type RawColor } from '@/theme';

/**
 * Returns the retailer's colour for lines and icons on a card. In a white scheme it's the text colour, or they'd be
 * invisible.
 */
export function useCardAccent(): RawColor {
  const { colorScheme } = useTheme().components.productCards;
  const colors = useColorScheme().composeClientColors({ colorScheme })!;
  return colorScheme === CompositionColor.MINIMAL ? colors.color : colors.backgroundColor;
}
