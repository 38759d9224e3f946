import { space } from './tokens';

/**
 * Limits the width, so that lines stay readable in a wide window. Spread it into a component's props or into a style.
 */
export const readingColumn = { width: '100%', maxWidth: 640, alignSelf: 'center' } as const;

/** For content that's already within a screen's margins: it's aligned with the content of a `readingColumn`. */
export const innerColumn = { ...readingColumn, maxWidth: readingColumn.maxWidth - 2 * space.t4 } as const;
