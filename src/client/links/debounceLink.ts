import { ApolloLink, Observable } from '@apollo/client';
import { Subject, timer, type Subscription } from 'rxjs';

interface Burst {
  response: Subject<ApolloLink.Result>;
  /** The pause before the last request, then the request itself. */
  subscription?: Subscription;
}

/** Sends only the last request of a burst with the same `debounceKey`; all of them get its response. */
export function debounceLink(wait = 400) {
  const bursts = new Map<string, Burst>();

  return new ApolloLink((operation, forward) => {
    const key: string | undefined = operation.getContext().debounceKey;
    if (!key) return forward(operation);

    return new Observable((observer) => {
      const burst = bursts.get(key) ?? { response: new Subject<ApolloLink.Result>() };
      bursts.set(key, burst);
      burst.subscription?.unsubscribe();
      burst.subscription = timer(wait).subscribe(() => {
        bursts.delete(key);
        burst.subscription = forward(operation).subscribe(burst.response);
      });
      const subscription = burst.response.subscribe(observer);
      return () => {
        subscription.unsubscribe();
        // Not sent if every caller has unsubscribed.
        if (!burst.response.observed) burst.subscription?.unsubscribe();
      };
    });
  });
}
