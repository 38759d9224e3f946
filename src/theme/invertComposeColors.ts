import type { CompositionColor } from '@/api/enums.generated';
import type { ColorPair, Colors } from './colors';
import { composeClientColors } from './colorSchemes';

interface Inversion {
  componentColorScheme?: CompositionColor;
  /** The scheme whose two colours are swapped. */
  themeModel: CompositionColor;
  /** Takes the secondary colours for a primary component, and vice versa. */
  revert?: boolean;
}

/** The colours of highlights on a component with this scheme, such as its icons. */
export function invertComposeColors(colors: Colors, { componentColorScheme, themeModel, revert }: Inversion) {
  const pair = composeClientColors(colors, { colorScheme: componentColorScheme, reverseScheme: revert });
  if (!pair || componentColorScheme !== themeModel) return pair;
  return { color: pair.backgroundColor, backgroundColor: pair.color } satisfies ColorPair;
}
