import { CompositionColor } from '@/api/enums.generated';
import { useColorScheme, useTheme, type RawColor } from '@/theme';

/** The retailer's colour for lines and signs on a card; on a white scheme that of its text, else they'd vanish. */
export function useCardAccent(): RawColor {
  const { colorScheme } = useTheme().components.productCards;
  const colors = useColorScheme().composeClientColors({ colorScheme })!;
  return colorScheme === CompositionColor.MINIMAL ? colors.color : colors.backgroundColor;
}
