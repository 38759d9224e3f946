import type { ReactNode } from 'react';

export interface Section<Item> {
  key: string;
  data: readonly Item[];
  /** Header and footer show even if the section has no data. */
  header?: ReactNode;
  footer?: ReactNode;
  /** Keeps the header at the top until the next sticky one arrives. It then needs a background. */
  sticky?: boolean;
}

export type Entry<Item> = { key: string } & ({ item: Item; index: number } | { node: ReactNode; sticky?: boolean });

/** Flattens the sections, so that a single list can virtualise them. */
export const entriesOf = <Item>(sections: readonly Section<Item>[], keyOf: (item: Item, index: number) => string) =>
  sections.flatMap(({ key, data, header, footer, sticky }): Entry<Item>[] => [
    ...(header ? [{ key: `${key}:header`, node: header, sticky }] : []),
    ...data.map((item, index) => ({ key: `${key}/${keyOf(item, index)}`, item, index })),
    ...(footer ? [{ key: `${key}:footer`, node: footer }] : []),
  ]);

/** Returns the list's `stickyHeaderIndices`. React Native counts the list's own header as the first entry. */
export function stickyIndices(entries: Entry<unknown>[], hasHeader: boolean, isHeaderSticky: boolean) {
  const sticky = [...(hasHeader ? [isHeaderSticky] : []), ...entries.map((entry) => 'node' in entry && entry.sticky)];
  return sticky.flatMap((isSticky, index) => (isSticky ? [index] : []));
}
