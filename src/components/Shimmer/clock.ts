export const SWEEP = 1000;
/** How much later the sweep passes the further parts of a row. */
export const LAG = 400;
export const CYCLE = SWEEP + LAG;
