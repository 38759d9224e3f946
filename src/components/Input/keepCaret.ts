/** Phones keep the caret where it was typed. */
export const keepCaret = (_event: object) => {};
