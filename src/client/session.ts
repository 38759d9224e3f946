import { Subject } from 'rxjs';

/** Tells of each login and of each end of a session; a renewed access token is neither. */
export const shopperChanges = new Subject<'login' | 'logout'>();

/** Ends a request that nobody waits for any more. By this name the hooks know that it's no failure. */
export const abandoned = () => Object.assign(new Error('The session has ended'), { name: 'AbortError' });
