/** The column that all sections share. It's as wide as the `md` breakpoint, whose number of cards per row fits it. */
export const column = { width: '100%', maxWidth: 768, alignSelf: 'center' } as const;
