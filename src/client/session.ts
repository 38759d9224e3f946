import { Subject } from 'rxjs';

/**
 * Emits each login and each end of a session: "expiry" if the back end ended it. Renewing the access token is neither.
 */
export const sessionEvents = new Subject<'login' | 'logout' | 'expiry'>();

/**
 * Creates the error of a request that nobody is waiting for any more. The hooks recognise its name and don't report it.
 */
export const createAbortError = () => Object.assign(new Error('The session has ended'), { name: 'AbortError' });

/** Creates the error of a mutation during which the back end ended the session. */
export const createSessionEndedError = () =>
  Object.assign(new Error('The back end has ended the session'), { name: 'SessionEnded' });
