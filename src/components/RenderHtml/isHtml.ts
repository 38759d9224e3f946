/** Whether a text from the server has tags; "a < b" has none. */
export const isHtml = (text: string) => /<\/?[a-z][^]*>/i.test(text);

/** Whether a text has signs written as in HTML, such as "&amp;". */
export const hasEntity = (text: string) => /&#?\w+;/.test(text);
