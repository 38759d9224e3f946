/** Cards of a campaign keep a phone's width in a wide window. */
export const highlightFrame = { width: '100%', maxWidth: 540, alignSelf: 'center', px: 't4' } as const;
