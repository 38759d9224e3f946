/**
 * Reports whether the back end is reachable at this URL, as soon as there's a reason to believe either, and at each
 * change. Returns a function that stops this.
 */
export type WatchReachability = (url: string, onChange: (isReachable: boolean) => void) => () => void;

/**
 * Reports whether the system has a network, at first and at each change, also from one network to another; null if the
 * system can't tell. Returns a function that stops this.
 */
export type WatchNetwork = (onChange: (isConnected: boolean | null) => void) => () => void;
