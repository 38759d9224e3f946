import type { TakeBackKey } from './types';

/** A browser's Back goes through its own history, which the addresses of the screens answer. */
export const takeBackKey: TakeBackKey = () => () => {};
