/*
 * Drives the store picker through the rendered app: it opens the route with different params,
 * presses rows and Back, and reads the outcome from the current route, the selected store id and
 * the requests sent. Reaching the tab_home route is the sign that a store was selected and loaded.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { GET_ALL_STORES_QUERY } from '@/api';
import { cacheAccess } from '@/client/cache';
import { selectedStoreIdReactiveVar } from '@/client/local/persistedVariables';
import type { RouteParams } from '@/hooks/routes';
import { currentRoute, expectMessage, press, renderScreen, sandbox, sent } from '@/testing/app';
import { type } from '@/testing/interactions';
import { mockPosition } from '@/testing/places';

const openPicker = (params?: RouteParams['select_store']) =>
  renderScreen('select_store', { params, store: null, over: 'tab_club_home' });
const waitForShop = () => waitFor(() => expect(currentRoute()?.name).toBe('tab_home'));
/**
 * State, city and store rows share this prefix, so the same query counts the rows of whichever
 * level is showing.
 */
const rows = () => screen.getAllByTestId(/^selectUnitList/);

// A latitude of 0 is a single character as a string, so pointOf treats it as missing and the
// request carries null coordinates beside the postal code.
test('a single store is selected without a tap', async () => {
  await openPicker({ type: 'postalCode', postalCode: '37280-030', latitude: 0, longitude: 0 });
  await waitForShop();
  expect(selectedStoreIdReactiveVar()).toBe('105');
  expect(sent('GetAllStores')).toContainEqual({ postalCode: '37280-030', coordinates: null, pickup: true });
});

test.each([
  [{ type: 'postalCode', postalCode: '99999999' }, 'Nenhuma loja foi encontrada para o CEP 99999-999'],
  [{ type: 'coord', latitude: -3, longitude: -60 }, 'Nenhuma loja foi encontrada na sua localidade'],
] as const)('%j finds no store', async (params, message) => {
  await openPicker(params);
  expect(await screen.findByText(message)).toBeVisible();
});

// The search text 'SÃO' must not carry over to the cities, or Santa Aurora would be filtered out.
// The last of the three stores has no distance and shows '-km', since stores with a known distance
// come first.
test('state, city and store are chosen in turn, each with a search of its own, and Back undoes each choice', async () => {
  mockPosition({ latitude: -22.2957, longitude: -47.5986 });
  await openPicker();
  await screen.findByText('Minas Gerais');
  await type('Pesquisar estado', 'SÃO');
  expect(rows()).toHaveLength(1);
  await press(/^São Paulo/);
  await press(/^Santa Aurora/);
  expect(rows()).toHaveLength(3);
  expect(rows()[2]).toHaveTextContent(/^-kmVila Express Bosque/);

  // São Paulo has several cities, so the first Back returns to them and the second to the states.
  // Minas Gerais needs just one.
  await press('Voltar');
  await screen.findByText('Selecione uma cidade');
  await press('Voltar');
  // A state with one city leads straight to its stores, and straight back.
  await press(/^Minas Gerais/);
  expect(rows()).toHaveLength(2);
  await press('Voltar');
  expect(await screen.findByText('Selecione um estado')).toBeVisible();
});

// The first press must leave the picker open after the error, because the same row is pressed
// again before the shop appears.
test('a store that is missing from the saved list is fetched, and retried after a failure', async () => {
  await openPicker();
  await press(/^Minas Gerais/);
  await act(async () => cacheAccess.writeQuery(GET_ALL_STORES_QUERY, { stores: [] }));
  sandbox.plan({ operation: 'GetAllStores', outcome: 'error', message: 'Fora do ar', times: 2 });
  await press(/^Vila Express Lagoa/);
  await expectMessage('Fora do ar', 'danger');
  await press(/^Vila Express Lagoa/);
  await waitForShop();
});
