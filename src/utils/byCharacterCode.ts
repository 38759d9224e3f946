/** Orders texts the same on every device, whatever its language. */
export const byCharacterCode = (a: string, b: string) => Number(a > b) - Number(a < b);
