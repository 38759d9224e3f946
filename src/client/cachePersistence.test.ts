/*
 * Checks what outlives a restart of the app: each test fills the cache through requests or direct
 * writes, waits for the save, then inspects the stored text or calls startApp again and reads the
 * cache back. Tokens, choices and server data are kept in different places, so the tests remove or
 * damage one at a time to see what the next start makes of the rest. The cache is one object
 * shared by the tests, and a save must be awaited before it is inspected or the app restarted.
 */
import { createMMKV } from 'react-native-mmkv';
import {
  CONFIGURATION_QUERY,
  DEPARTMENTS_WITH_SUBDEPARTMENTS_QUERY,
  GET_ALL_STORES_QUERY,
  LOGIN_MUTATION,
  ME_QUERY,
  PRODUCTS_LIST_QUERY,
  TUTORIAL_QUERY,
} from '@/api';
import { secrets } from '@/platform/secrets';
import { cacheStorage, storage } from '@/platform/storage';
import { saveLogin } from '@/testing/logIn';
import { homeAddress } from '@/testing/places';
import { startApp, withSandbox } from '@/testing/sandbox';
import { cache, cacheAccess } from './cache';
import {
  ADDRESS_QUERY,
  CART_SUMMARY_REMARK_QUERY,
  GET_CARD_QUERY,
  GET_TOKENIZED_CARD,
  RECENT_SEARCHES,
  SCREEN_OPEN,
  TUTORIAL_DONE_QUERY,
} from './local/documents';
import { ScreenOpenTypes } from './local/LocalState';
import { clearPersonalData } from './personalData';
import { readTokens, writeTokens } from './tokens';

withSandbox();

/**
 * Joins both stores into one text, so a search for something that must not be saved covers them
 * together.
 */
const saved = () => `${storage.get('localState')} ${cacheStorage.get('serverData')}`;
const waitForSaving = () => new Promise((resolve) => setTimeout(resolve, 1050));

async function logIn(client = startApp()) {
  const { data } = await client.mutate({
    mutation: LOGIN_MUTATION,
    variables: { username: 'ana@example.com', password: 'sandbox123' },
    fetchPolicy: 'no-cache',
  });
  // The password and the tokens in the response stay out of the cache because of `no-cache`, so
  // the tokens have to be stored by hand, before the query for the shopper is sent.
  writeTokens({ token: data!.login!.accessToken, refreshToken: data!.login!.refreshToken!.token });
  await client.query({ query: ME_QUERY });
  return client;
}

test('a first start has neither a session nor a side that was opened last', () => {
  startApp();
  expect(readTokens()).toEqual({ token: null, refreshToken: null });
  // Null means that the field was never written, whereas `tutorialDone` reads as false without a
  // write.
  expect(cacheAccess.readQuery(SCREEN_OPEN)).toBeNull();
  expect(cacheAccess.readQuery(TUTORIAL_DONE_QUERY)).toEqual({ tutorialDone: false });
});

test('a later start restores the session and the choices, but no card', async () => {
  const client = await logIn();
  await client.query({ query: CONFIGURATION_QUERY, variables: { retailerFlagId: null } });
  const { token, refreshToken } = readTokens();
  const [address] = cacheAccess.readQuery(ME_QUERY)!.me!.addresses!;
  cacheAccess.writeQuery(ADDRESS_QUERY, { address: address! });
  cacheAccess.writeQuery(SCREEN_OPEN, { screenOpen: ScreenOpenTypes.InPlace });
  cacheAccess.writeQuery(RECENT_SEARCHES, { searchTerms: ['leite'] });
  cacheAccess.writeQuery(GET_CARD_QUERY, { cardResponse: { card: { cardNumber: '5555' }, installments: 1 } });
  cacheAccess.writeQuery(GET_TOKENIZED_CARD, { tokenizedCard: { id: 'c', installments: 1, securityCode: '987' } });
  await waitForSaving();

  // The choices and the card are in the cache by now, so the pattern tells what saving leaves out.
  // The tokens are absent from both stores, yet the next start must find them.
  expect(saved()).not.toMatch(new RegExp(`${token}|${refreshToken}|5555|987|sandbox123`));

  startApp();
  expect(readTokens()).toEqual({ token, refreshToken });
  expect(cacheAccess.readQuery(ME_QUERY)?.me?.name).toBe('Ana Beatriz Moura');
  expect(cacheAccess.readQuery(CONFIGURATION_QUERY, { variables: { retailerFlagId: null } })).not.toBeNull();
  expect(cacheAccess.readQuery(ADDRESS_QUERY)?.address).toMatchObject({ street: address!.street });
  expect(cacheAccess.readQuery(SCREEN_OPEN)).toEqual({ screenOpen: 'in_place' });
  expect(cacheAccess.readQuery(RECENT_SEARCHES)).toEqual({ searchTerms: ['leite'] });
  // The field itself reads as null. A result of plain null, as for a missing field, would fail
  // here.
  expect(cacheAccess.readQuery(GET_CARD_QUERY)).toEqual({ cardResponse: null });
  expect(cacheAccess.readQuery(GET_TOKENIZED_CARD)).toEqual({ tokenizedCard: null });
});

test('sub-departments are not saved, whatever their `__typename`', async () => {
  startApp();
  // Parent and child share one type name, so a filter that went by type would keep or drop both.
  const department = { __typename: 'Sector', slug: '', avatarImage: null };
  const children = [{ ...department, id: 'c', name: 'Pães' }];
  const departments = [{ ...department, id: 'd', name: 'Padaria', children }];
  cache.writeQuery({
    query: DEPARTMENTS_WITH_SUBDEPARTMENTS_QUERY,
    variables: { storeId: 's' },
    data: { store: { __typename: 'Store', id: 's', departments } } as never,
  });
  await waitForSaving();
  // Proves that a save took place; without it, the next check would also pass on empty stores.
  expect(saved()).toContain('Padaria');
  expect(saved()).not.toContain('Pães');
});

test("a logout removes the shopper's records from the cache and the saved copy; stores stay", async () => {
  const client = await logIn();
  await client.query({ query: GET_ALL_STORES_QUERY });
  await waitForSaving();
  expect(saved()).toContain('Ana Beatriz');

  writeTokens({ token: null, refreshToken: null });
  clearPersonalData();
  await waitForSaving();
  for (const content of [saved(), JSON.stringify(cache.extract())])
    expect(content).not.toMatch(/Ana Beatriz|11122233396/);
  // Guards against clearing too much: after a full reset this read would give null and throw.
  expect(cacheAccess.readQuery(GET_ALL_STORES_QUERY)!.stores!.length).toBeGreaterThan(0);
});

describe('a start without a token', () => {
  const choose = () => {
    cacheAccess.writeQuery(ADDRESS_QUERY, { address: homeAddress! });
    cacheAccess.writeQuery(CART_SUMMARY_REMARK_QUERY, { cartSummaryRemark: 'Portão azul' });
  };

  test('clears the data of a shopper whose session ended with the browser tab', async () => {
    await logIn();
    choose();
    await waitForSaving();
    // Only this one token is removed, which is enough for the next start to count as one without a
    // session.
    secrets.set('token', null);
    startApp();
    expect(JSON.stringify(cache.extract())).not.toMatch(/Ana Beatriz|Portão/);
    expect(cacheAccess.readQuery(ADDRESS_QUERY)).toEqual({ address: null });
  });

  // This start has no token either, but no shopper was ever logged in, so the address must
  // survive.
  test('keeps the choices of a guest', async () => {
    await startApp().query({ query: GET_ALL_STORES_QUERY });
    choose();
    await waitForSaving();
    startApp();
    expect(cacheAccess.readQuery(ADDRESS_QUERY)?.address?.street).toBe(homeAddress!.street);
  });
});

test('after a reinstall nobody is logged in, although the phone kept the tokens', async () => {
  await saveLogin();
  startApp();
  expect(readTokens().token).toBeTruthy();

  // Empties the default MMKV store but not the secrets, so it's the following start that has to
  // discard the tokens.
  createMMKV().clearAll();
  startApp();
  expect(readTokens()).toEqual({ token: null, refreshToken: null });
  expect(secrets.get('refreshToken')).toBeNull();
});

test('server data is saved apart from the choices, and the login survives its loss', async () => {
  // Left by an earlier release.
  storage.set('serverData', 'Ana Beatriz');
  await logIn();
  cacheAccess.writeQuery(RECENT_SEARCHES, { searchTerms: ['leite'] });
  await waitForSaving();
  expect(cacheStorage.get('serverData')).toContain('Ana Beatriz');
  // The old entry must be gone from this store, not merely ignored.
  expect(storage.get('serverData')).toBeNull();

  // iOS may empty the caches folder when it runs out of space.
  for (const key of ['serverData', 'localState']) cacheStorage.remove(key);
  const client = startApp();
  // Would fail if the choices were kept in the store that was just emptied.
  expect(cacheAccess.readQuery(RECENT_SEARCHES)).toEqual({ searchTerms: ['leite'] });
  expect((await client.query({ query: ME_QUERY })).data!.me!.name).toBe('Ana Beatriz Moura');
});

// The first text can't be parsed. The others are valid JSON of the wrong shape, down to an object
// whose `ROOT_QUERY` is a number instead of a record.
test.each(['{', '5', 'null', '[]', '{"ROOT_QUERY":7}'])('invalid saved data is ignored: %s', async (text) => {
  storage.set('localState', text);
  cacheStorage.set('serverData', text);
  const client = startApp();
  expect(cacheAccess.readQuery(TUTORIAL_DONE_QUERY)).toEqual({ tutorialDone: false });
  // A request must still work, which shows that the bad text did not damage the cache.
  const { data } = await client.query({ query: TUTORIAL_QUERY });
  expect(data!.tutorial.length).toBeGreaterThan(0);
});

test('long lists, which are refetched anyway, are not saved', async () => {
  const client = startApp();
  await client.query({ query: TUTORIAL_QUERY });
  // Null is enough as data, because the check below looks for the field's name and not for
  // products.
  cache.writeQuery({
    query: PRODUCTS_LIST_QUERY,
    variables: { page: 1, pageSize: 1, storeId: 's' },
    data: { ecommerceProducts: null },
  });
  await waitForSaving();
  expect(cacheStorage.get('serverData')).toContain('tutorial');
  expect(cacheStorage.get('serverData')).not.toContain('ecommerceProducts');
});
