/** Whether a text from the server has tags; "a < b" has none. */
export const isHtml = (text: string) => /<\/?[a-z][^]*>/i.test(text);
