/** Splits a text at every "**": every second piece is bold. */
export const boldRuns = (text: string) =>
  text
    .split('**')
    .map((piece, index) => ({ text: piece, bold: index % 2 === 1 }))
    .filter((run) => run.text);

/** Keeps multiple spaces. */
export const capitalizeWords = (text: string) =>
  text
    .split(' ')
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase())
    .join(' ');

/**
 * Keeps "R$" and its amount on one line. A price without any words may break between them, which it needs to in large
 * letters.
 */
export const joinPrices = (text: string) => (/[a-z](?!\$)/i.test(text) ? text.replaceAll('R$ ', 'R$\u00a0') : text);
