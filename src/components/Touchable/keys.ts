/** Phones press for their keyboards themselves. */
export const keys = {};
