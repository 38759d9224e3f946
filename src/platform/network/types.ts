/**
 * Reports whether the back end is reachable at this URL, at first and at each change; null while that's unknown.
 * Returns a function that stops the reports.
 */
export type WatchReachability = (url: string, onChange: (reachable: boolean | null) => void) => () => void;
