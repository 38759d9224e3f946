export const SWEEP = 1000;
/** How much later the sweep starts in the parts of a row that follow the first. */
export const LAG = 400;
export const CYCLE = SWEEP + LAG;
