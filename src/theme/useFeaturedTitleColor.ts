import { CompositionColor } from '@/api/enums.generated';
import { useColorScheme, useTheme } from './ThemeContext';

/** The colour of the titles that stand out on the club's screens. */
export function useFeaturedTitleColor() {
  const { colorScheme } = useTheme().components.featuredTitle;
  const pair = useColorScheme().composeClientColors({ colorScheme });
  return colorScheme === CompositionColor.MINIMAL ? pair?.color : pair?.backgroundColor;
}
