/*
 * Lets components read a query from the cache and re-render when its result changes. The hook
 * finds the one source for its document and variables and hands it to `useSyncExternalStore`.
 * While a source has listeners, a cache watcher keeps its `value` current; without any, each read
 * asks the cache.
 */
import { useSyncExternalStore } from 'react';
import type { DocumentNode, OperationVariables } from '@apollo/client';
import { equal } from '@wry/equality';
import { cache } from '../cache';
import type { Operation } from '../operations';

interface Source {
  read: () => unknown;
  subscribe: (onChange: () => void) => () => void;
}

/**
 * Shares one cache watcher between all components that read the same query: nearly every section of a screen reads the
 * same few fields.
 */
function createSource(document: DocumentNode, variables?: OperationVariables): Source {
  const query = { query: cache.transformDocument(document), variables, optimistic: true };
  const listeners = new Set<() => void>();
  let stopWatching = () => {};
  let value: unknown;

  // React compares snapshots by identity, so an equal result must not replace the old object:
  // writing ['café'] twice keeps the first array.
  const update = () => {
    const { result, complete } = cache.diff({ ...query, returnPartialData: false });
    const next = complete ? result : undefined;
    if (!equal(next, value)) value = next;
    return value;
  };
  const notify = () => {
    update();
    listeners.forEach((onChange) => onChange());
  };

  return {
    read: () => (listeners.size ? value : update()),
    subscribe(onChange) {
      if (!listeners.size) {
        // `watch` reports only later changes, so the value is brought up to date first; from the
        // next line but one, `read` relies on it.
        update();
        stopWatching = cache.watch({ ...query, callback: notify });
      }
      listeners.add(onChange);
      return () => {
        listeners.delete(onChange);
        if (!listeners.size) stopWatching();
      };
    },
  };
}

const sources = new Map<DocumentNode, Map<string, Source>>();

function sourceOf(document: DocumentNode, variables?: OperationVariables) {
  if (!sources.has(document)) sources.set(document, new Map());
  const byVariables = sources.get(document)!;
  // Missing variables and `{}` share a source. The order of properties counts: `{a, b}` and `{b,
  // a}` get two, each with its own watcher.
  const key = JSON.stringify(variables ?? {});
  if (!byVariables.has(key)) byVariables.set(key, createSource(document, variables));
  return byVariables.get(key)!;
}

/**
 * A constant, because React subscribes anew whenever it's given another `subscribe` function.
 */
const noSource: Source = { read: () => undefined, subscribe: () => () => {} };

/** Watches what the cache holds for a query, without a request. Undefined while any of its fields is missing. */
export function useCachedQuery<Data, Variables extends OperationVariables>(
  document: Operation<Data, Variables>,
  { variables, skip }: { variables?: Variables; skip?: boolean } = {},
) {
  const { subscribe, read } = skip ? noSource : sourceOf(document, variables);
  return useSyncExternalStore(subscribe, read) as Data | undefined;
}
