/** Sorts strings in the same order on every device, whatever its language. */
export const byCharacterCode = (a: string, b: string) => Number(a > b) - Number(a < b);
