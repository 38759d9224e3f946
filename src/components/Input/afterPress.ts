/** Runs `callback` at once: on phones, pressing a button doesn't blur the field. */
export const afterPress = (callback: () => void) => callback();
