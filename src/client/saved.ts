import { AppState } from 'react-native';
import type { InMemoryCache, NormalizedCacheObject, StoreObject } from '@apollo/client';
import { equal } from '@wry/equality';
import { secrets } from '@/platform/secrets';
import { cacheStorage, storage } from '@/platform/storage';
import { cache } from './cache';
import { INITIAL_DATA_QUERY, REFRESH_TOKEN_QUERY, SAVED_DATA_QUERY, TOKEN_QUERY, initialData } from './local/documents';
import type { Operation } from './operations';
import { clearPersonalChoices, clearPersonalData } from './personalData';
import { readTokens, writeTokens, type Tokens } from './tokens';

/**
 * Written as soon as the app runs, and never removed: a device without it starts for the first time. So it must not lie
 * in `cacheStorage`.
 */
const localKey = 'localState';
const serverKey = 'serverData';
/** Raise it when records change their shape or identity: what an earlier release saved is then left unread. */
const version = 1;

/** What the first screens draw at the next start. All else is asked again anyway, and would only slow saving down. */
const savedFields = new Set([
  '__typename',
  'configuration',
  'company',
  'stores',
  'store',
  'units',
  'retailerFlags',
  'appMenuButtons',
  'tutorial',
  'appBanners',
  'me',
  'cart',
]);

const isSaved = (storeFieldName: string) => {
  const [field] = /^\w+/.exec(storeFieldName)!;
  // Lists of the stores near one place are many and soon old.
  return savedFields.has(field) && (field !== 'stores' || storeFieldName === field);
};

/** Puts back what the last run of the app knew; what can't be read starts fresh. */
export function restoreCache() {
  // Earlier releases kept the server's copy among the choices.
  if (cacheStorage !== storage) storage.remove(serverKey);
  try {
    const saved = readSaved(serverKey, cacheStorage);
    cache.restore(saved.version === version ? saved.records : {});
  } catch {
    cache.restore({});
  }
  cache.writeQuery({ query: INITIAL_DATA_QUERY, data: initialData });
  cache.writeQuery({ query: SAVED_DATA_QUERY, data: readSaved(localKey) });
  writeTokens(savedTokens());
  // In a browser the session may have ended without a logout. What a stranger chose stays.
  if (!readTokens().token && clearPersonalData()) clearPersonalChoices();
}

function savedTokens(): Tokens {
  // Whoever installs the app on a phone that had it before must not be logged in as its last shopper.
  if (secrets.outliveApp && storage.get(localKey) === null) {
    secrets.set('token', null);
    secrets.set('refreshToken', null);
  }
  return { token: secrets.get('token'), refreshToken: secrets.get('refreshToken') };
}

export function forgetServerData() {
  cacheStorage.remove(serverKey);
  void cache.reset({ discardWatches: true });
}

function readSaved(key: string, from = storage): Record<string, any> {
  try {
    const saved = JSON.parse(from.get(key) ?? '{}');
    return saved && typeof saved === 'object' ? saved : {};
  } catch {
    return {};
  }
}

/** Saves from now on: the few local values at each change, the server's a second later and when the app is left. */
export function keepCacheSaved() {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let saved: NormalizedCacheObject | undefined;
  const save = () => {
    clearTimeout(timer);
    timer = undefined;
    const current = snapshot(cache, isSaved);
    // Quick, because unchanged records are the same objects; writing them again would cost frames.
    if (equal(current, saved)) return;
    saved = current;
    cacheStorage.set(serverKey, JSON.stringify({ version, records: current }));
  };
  cache.onChange = () => {
    timer ??= setTimeout(save, 1000);
  };
  const appState = AppState.addEventListener('change', (state) => {
    if (state !== 'active' && timer) save();
  });

  const stops = [
    watch(SAVED_DATA_QUERY, (data) => storage.set(localKey, JSON.stringify(data))),
    watch(TOKEN_QUERY, ({ token }) => secrets.set('token', token ?? null)),
    watch(REFRESH_TOKEN_QUERY, ({ refreshToken }) => secrets.set('refreshToken', refreshToken ?? null)),
  ];

  return () => {
    clearTimeout(timer);
    cache.onChange = undefined;
    appState.remove();
    stops.forEach((stop) => stop());
  };
}

const watch = <Data>(query: Operation<Data, Record<string, never>>, onChange: (data: Partial<Data>) => void) =>
  cache.watch<Data>({
    query: cache.transformDocument(query),
    optimistic: false,
    returnPartialData: true,
    callback: ({ result }) => onChange((result ?? {}) as Partial<Data>),
  });

/** Sub-departments are asked only while the cache lacks them: saved, they would never be renewed. */
function toSave(record: StoreObject): StoreObject {
  if (!('children' in record)) return record;
  const { children: _, ...department } = record;
  return department;
}

/** The chosen fields of the root, with every record that they lead to. */
function snapshot(from: InMemoryCache, isChosen: (storeFieldName: string) => boolean) {
  const all = from.extract();
  const root = Object.fromEntries(Object.entries(all.ROOT_QUERY ?? {}).filter(([field]) => isChosen(field)));
  const kept = { ROOT_QUERY: root } as NormalizedCacheObject;
  const visit = (value: any): void => {
    if (!value || typeof value !== 'object') return;
    if (typeof value.__ref !== 'string') return Object.values(value).forEach(visit);
    if (value.__ref in kept || !all[value.__ref]) return;
    visit((kept[value.__ref] = toSave(all[value.__ref]!)));
  };
  visit(root);
  return kept;
}
