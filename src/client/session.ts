import { Subject } from 'rxjs';

/** Tells of each login and of each end of a session, "expiry" when the back end has ended it; a renewed access token is neither. */
export const shopperChanges = new Subject<'login' | 'logout' | 'expiry'>();

/** Ends a request that nobody waits for any more. By this name the hooks know that it's no failure. */
export const abandoned = () => Object.assign(new Error('The session has ended'), { name: 'AbortError' });

/** Ends a change that met the end of its session, which the shopper didn't ask for. */
export const sessionEnded = () =>
  Object.assign(new Error('The back end has ended the session'), { name: 'SessionEnded' });
