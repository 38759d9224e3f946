/** Whether a text contains HTML tags; "a < b" doesn't. */
export const isHtml = (text: string) => /<\/?[a-z][^]*>/i.test(text);

/** Whether a text contains HTML entities, such as "&amp;". */
export const hasEntity = (text: string) => /&#?\w+;/.test(text);
