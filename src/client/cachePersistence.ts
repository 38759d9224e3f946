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
 * Written as soon as the app runs, and never removed: without it, the app counts as newly installed. So it mustn't be
 * in `cacheStorage`, which the system may empty.
 */
const localKey = 'localState';
const serverKey = 'serverData';
/** Increase it when records change their shape or identity: copies that an earlier release saved are then ignored. */
const version = 1;

/**
 * What the first screens need at the next start. Everything else is fetched again anyway, and would only slow down
 * saving.
 */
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
  // There are many lists of nearby stores, and they're soon stale.
  return savedFields.has(field) && (field !== 'stores' || storeFieldName === field);
};

/** Restores what the last run of the app saved; whatever can't be read starts empty. */
export function restoreCache() {
  // Earlier releases kept the server data in `storage`.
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
  // In a browser the session may have ended without a logout. The choices of a guest stay.
  if (!readTokens().token && clearPersonalData()) clearPersonalChoices();
}

function savedTokens(): Tokens {
  // An iPhone keeps secrets when the app is deleted: after a reinstall, its last shopper must not be logged in.
  if (secrets.surviveUninstall && storage.get(localKey) === null) {
    secrets.set('token', null);
    secrets.set('refreshToken', null);
  }
  return { token: secrets.get('token'), refreshToken: secrets.get('refreshToken') };
}

export function clearCache() {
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

/**
 * Starts saving: the few local values at each change, server data a second later or when the app goes to the
 * background.
 */
export function persistCache() {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let saved: NormalizedCacheObject | undefined;
  const save = () => {
    clearTimeout(timer);
    timer = undefined;
    const current = snapshot(cache, isSaved);
    // The comparison is fast, because unchanged records are the same objects. Writing them again would drop frames.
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

  const cleanups = [
    watch(SAVED_DATA_QUERY, (data) => storage.set(localKey, JSON.stringify(data))),
    watch(TOKEN_QUERY, ({ token }) => secrets.set('token', token ?? null)),
    watch(REFRESH_TOKEN_QUERY, ({ refreshToken }) => secrets.set('refreshToken', refreshToken ?? null)),
  ];

  return () => {
    clearTimeout(timer);
    cache.onChange = undefined;
    appState.remove();
    cleanups.forEach((stop) => stop());
  };
}

const watch = <Data>(query: Operation<Data, Record<string, never>>, onChange: (data: Partial<Data>) => void) =>
  cache.watch<Data>({
    query: cache.transformDocument(query),
    optimistic: false,
    returnPartialData: true,
    callback: ({ result }) => onChange((result ?? {}) as Partial<Data>),
  });

/** Sub-departments are only fetched while the cache lacks them: if they were saved, they would never be updated. */
function withoutSubdepartments(record: StoreObject): StoreObject {
  if (!('children' in record)) return record;
  const { children: _, ...department } = record;
  return department;
}

/** Returns the chosen root fields, with every record that they refer to. */
function snapshot(from: InMemoryCache, isChosen: (storeFieldName: string) => boolean) {
  const all = from.extract();
  const root = Object.fromEntries(Object.entries(all.ROOT_QUERY ?? {}).filter(([field]) => isChosen(field)));
  const result = { ROOT_QUERY: root } as NormalizedCacheObject;
  const visit = (value: any): void => {
    if (!value || typeof value !== 'object') return;
    if (typeof value.__ref !== 'string') return Object.values(value).forEach(visit);
    if (value.__ref in result || !all[value.__ref]) return;
    visit((result[value.__ref] = withoutSubdepartments(all[value.__ref]!)));
  };
  visit(root);
  return result;
}
