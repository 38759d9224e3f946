import { space } from './tokens';

/** In a wide window lines stay readable. Spread it into a piece's props or into a style. */
export const readingColumn = { width: '100%', maxWidth: 640, alignSelf: 'center' } as const;

/** For what stands inside a page's margins already: it lines up with the content of a `readingColumn`. */
export const innerColumn = { ...readingColumn, maxWidth: readingColumn.maxWidth - 2 * space.t4 } as const;
