import type pt from './pt.json';

type Keys<Group, Leaf> = {
  [Name in keyof Group & string]: Group[Name] extends Leaf
    ? Name
    : Group[Name] extends string | string[]
      ? never
      : `${Name}.${Keys<Group[Name], Leaf>}`;
}[keyof Group & string];

/** The key of a list of texts. A single one of them is `${ListKey}.${number}`. */
export type ListKey = Keys<typeof pt, string[]>;

/** The key of any text in the catalogue. */
export type TranslationKey = Keys<typeof pt, string> | `${ListKey}.${number}`;

/**
 * A key put together from data that the types don't know, such as a menu button's id. If the catalogue lacks it, the
 * key itself is shown.
 */
export const keyFromData = (key: string) => key as TranslationKey;
