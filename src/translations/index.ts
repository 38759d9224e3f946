import type { ListKey, TranslationKey } from './keys';
import pt from './pt.json';

export { keyFromData, type ListKey, type TranslationKey } from './keys';

export type TranslationValues = Readonly<Record<string, string | number | null | undefined>>;

type Entry = string | readonly string[] | { readonly [name: string]: Entry };

const PLACEHOLDER = /{{([^{}]+)}}/g;

const find = (key: string) => {
  let entry: Entry | undefined = pt;
  for (const name of key.split('.')) {
    // Own entries only, so that a text like "constructor" isn't taken for a key.
    if (typeof entry !== 'object' || !Object.hasOwn(entry, name)) return undefined;
    entry = (entry as Record<string, Entry>)[name];
  }
  return typeof entry === 'string' || Array.isArray(entry) ? (entry as string | readonly string[]) : undefined;
};

const fill = (text: string, values: TranslationValues) =>
  text.replace(PLACEHOLDER, (placeholder, inner: string) => {
    const name = inner.trim();
    return Object.hasOwn(values, name) ? String(values[name] ?? '') : placeholder;
  });

/**
 * Returns the text of a key, or the key itself if the catalogue has no text for it. A `count` above 1 gives the plural.
 */
export function translate(key: TranslationKey | null | undefined, values?: TranslationValues): string;
export function translate(key: ListKey): readonly string[];
export function translate(key: string | null | undefined, values?: TranslationValues) {
  if (!key) return '';
  const count = values?.count;
  const plural = typeof count === 'number' && count > 1 ? find(`${key}_plural`) : undefined;
  const text = plural ?? find(key) ?? key;
  return values && typeof text === 'string' ? fill(text, values) : text;
}

/** The app is in Portuguese only. The English texts (en.json) aren't bundled until a language can be chosen. */
export const currentLanguage = () => 'pt-BR';
