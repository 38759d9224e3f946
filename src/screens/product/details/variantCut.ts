import type { LayoutRectangle } from 'react-native';

type Place = Pick<LayoutRectangle, 'x' | 'y' | 'width'>;

/** The last tag that shows while the rest is folded: the first below the top row that reaches past the middle. */
export function cutIndexOf(places: Place[], middle: number) {
  const cut = places.findIndex(({ x, y, width }) => y > places[0]!.y && x + width > middle);
  // The tag "+ 1" would take the room of the one tag that it hides.
  return cut >= 0 && cut < places.length - 2 ? cut : undefined;
}

/** The selected variant always shows: from beyond the cut it takes the last place. */
export function foldedVariants<Variant extends { id: string }>(variants: Variant[], cut: number, selectedId?: string) {
  const selected = variants.slice(cut + 1).find(({ id }) => id === selectedId);
  return [...variants.slice(0, cut), selected ?? variants[cut]!];
}
