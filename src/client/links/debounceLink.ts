import { ApolloLink, Observable } from '@apollo/client';
import { Subject } from 'rxjs';

/** Only the last request of a burst with one `debounceKey` goes out; all of them get its answer. */
export function debounceLink(wait = 400) {
  const bursts = new Map<string, { answer: Subject<ApolloLink.Result>; timer?: ReturnType<typeof setTimeout> }>();

  return new ApolloLink((operation, forward) => {
    const key: string | undefined = operation.getContext().debounceKey;
    if (!key) return forward(operation);

    return new Observable((observer) => {
      const burst = bursts.get(key) ?? { answer: new Subject<ApolloLink.Result>() };
      bursts.set(key, burst);
      clearTimeout(burst.timer);
      burst.timer = setTimeout(() => {
        bursts.delete(key);
        forward(operation).subscribe(burst.answer);
      }, wait);
      return burst.answer.subscribe(observer);
    });
  });
}
