/** Phones keep the caret in place by themselves. */
export const keepCaret = (_event: object) => {};
