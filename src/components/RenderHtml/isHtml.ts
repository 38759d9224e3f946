/** Whether a text contains HTML tags; "a < b" doesn't. */
export const isHtml = (text: string) => /<\/?[a-z][^]*>/i.test(text);

/** Whether a text contains HTML entities, such as "&amp;". */
export const hasEntity = (text: string) => /&#?\w+;/.test(text);

/** Escapes addresses in angle brackets, such as "<sac@example.com>": tag names have neither "@" nor dots. */
export const escapeAddresses = (text: string) => text.replace(/<(\w[^\s<>@.]*[@.][^\s<>]*)>/g, '&lt;$1&gt;');
