import { ApolloLink, Observable } from '@apollo/client';
import { Subject, timer, type Subscription } from 'rxjs';

interface Burst {
  answer: Subject<ApolloLink.Result>;
  /** The pause before the last request, then the request itself. */
  work?: Subscription;
}

/** Only the last request of a burst with one `debounceKey` goes out; all of them get its answer. */
export function debounceLink(wait = 400) {
  const bursts = new Map<string, Burst>();

  return new ApolloLink((operation, forward) => {
    const key: string | undefined = operation.getContext().debounceKey;
    if (!key) return forward(operation);

    return new Observable((observer) => {
      const burst = bursts.get(key) ?? { answer: new Subject<ApolloLink.Result>() };
      bursts.set(key, burst);
      burst.work?.unsubscribe();
      burst.work = timer(wait).subscribe(() => {
        bursts.delete(key);
        burst.work = forward(operation).subscribe(burst.answer);
      });
      const listening = burst.answer.subscribe(observer);
      return () => {
        listening.unsubscribe();
        // What all its callers have given up isn't sent.
        if (!burst.answer.observed) burst.work?.unsubscribe();
      };
    });
  });
}
