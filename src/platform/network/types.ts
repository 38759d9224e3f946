/**
 * Reports whether the back end at this address can be reached, at first and at each change; null while nobody knows.
 * Gives the function that ends the reports.
 */
export type WatchReachability = (address: string, onChange: (reachable: boolean | null) => void) => () => void;
