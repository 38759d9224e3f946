export const SWEEP = 1000;
/** By how much the later parts of a row follow the first. */
export const LAG = 400;
export const CYCLE = SWEEP + LAG;
