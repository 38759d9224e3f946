/*
 * Gives components a live view of a query's result in the cache. `useLocal` picks the source kept
 * for the document and its variables, and React calls that source's `read` and `subscribe`. The
 * first reader starts the cache watch and the last one ends it, but the source stays in the map
 * for the next reader.
 */
import { useSyncExternalStore } from 'react';
import type { DocumentNode, OperationVariables } from '@apollo/client';
import { equal } from '@wry/equality';
import { cache } from '../cache';
import type { Operation } from '../operations';

interface Source {
  read: () => unknown;
  subscribe: (redraw: () => void) => () => void;
}

/** One watch of the cache for all readers: nearly every section of a screen asks for the same few things. */
function createSource(document: DocumentNode, variables?: OperationVariables): Source {
  // `optimistic` includes the provisional results of mutations that are still under way.
  const asked = { query: cache.transformDocument(document), variables, optimistic: true };
  const readers = new Set<() => void>();
  let stopWatching = () => {};
  let value: unknown;

  const look = () => {
    const { result, complete } = cache.diff({ ...asked, returnPartialData: false });
    const next = complete ? result : undefined;
    if (!equal(next, value)) value = next;
    return value;
  };
  // The value must be renewed before the readers are told, since React calls `read` at once and
  // gets `value` as it stands.
  const tell = () => {
    look();
    readers.forEach((redraw) => redraw());
  };

  return {
    // React reads during the first render, before it subscribes. With no watch running then,
    // `value` may be out of date, so the cache is asked.
    read: () => (readers.size ? value : look()),
    subscribe(redraw) {
      if (!readers.size) {
        look();
        stopWatching = cache.watch({ ...asked, callback: tell });
      }
      readers.add(redraw);
      return () => {
        readers.delete(redraw);
        if (!readers.size) stopWatching();
      };
    },
  };
}

/**
 * Keyed by the document object, so a document should be created once, outside the component: a new
 * object for each render would add a source and subscribe again each time.
 */
const sources = new Map<DocumentNode, Map<string, Source>>();

function sourceOf(document: DocumentNode, variables?: OperationVariables) {
  if (!sources.has(document)) sources.set(document, new Map());
  const byVariables = sources.get(document)!;
  const key = JSON.stringify(variables ?? {});
  if (!byVariables.has(key)) byVariables.set(key, createSource(document, variables));
  return byVariables.get(key)!;
}

const nothing: Source = { read: () => undefined, subscribe: () => () => {} };

/** Watches what the device knows without asking anyone; undefined while any of it was never written. */
export function useLocal<Data, Variables extends OperationVariables>(
  document: Operation<Data, Variables>,
  { variables, skip }: { variables?: Variables; skip?: boolean } = {},
) {
  const { subscribe, read } = skip ? nothing : sourceOf(document, variables);
  return useSyncExternalStore(subscribe, read) as Data | undefined;
}
