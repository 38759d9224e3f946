import type { LayoutRectangle } from 'react-native';

type TagLayout = Pick<LayoutRectangle, 'x' | 'y' | 'width'>;

/**
 * Returns the index of the last tag that shows while the rest is collapsed: the first below the top row that extends
 * past the middle.
 */
export function cutIndexOf(layouts: TagLayout[], middle: number) {
  const cut = layouts.findIndex(({ x, y, width }) => y > layouts[0]!.y && x + width > middle);
  // A tag "+ 1" would need as much room as the tag that it hides.
  return cut >= 0 && cut < layouts.length - 2 ? cut : undefined;
}

/** Returns the variants up to the cut. If the selected one is beyond it, it replaces the last of them. */
export function variantsUntilCut<Variant extends { id: string }>(
  variants: Variant[],
  cut: number,
  selectedId?: string,
) {
  const selected = variants.slice(cut + 1).find(({ id }) => id === selectedId);
  return [...variants.slice(0, cut), selected ?? variants[cut]!];
}
