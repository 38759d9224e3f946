/*
 * Opens the map of stores and a store's details, and checks how the map behaves and what choosing
 * a store changes. Most tests go through `openMap`, which sets the shopper's flag and the screen
 * beneath, and then `openStore`, which zooms in and presses a marker. The results are read from
 * the route and from the persisted flag, store and unit, which `CallToActionRow` updates together
 * or apart depending on the store's flag.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { showLocation } from 'react-native-map-link';
import * as NativeMap from 'react-native-maps';
import {
  selectedFlagIdReactiveVar,
  selectedStoreIdReactiveVar,
  selectedUnitIdReactiveVar,
  storeByFlagReactiveVar,
} from '@/client/local/persistedVariables';
import { currentRoute, goBack, goTo, press, renderScreen, sandbox, type Visitor } from '@/testing/app';
import { mockPosition } from '@/testing/places';
import { flagIds } from '../../../sandbox/data/retailer';

/**
 * The map opens over the shop for `express` and over the club for the other flags. `visitor` is
 * spread last, so a test can override any of these values as well as the store and unit.
 */
const openMap = (own: keyof typeof flagIds = 'market', visitor: Visitor = {}) =>
  renderScreen('stores', { over: own === 'express' ? 'tab_home' : 'tab_club_home', flag: flagIds[own], ...visitor });

async function openStore(name: string) {
  // A tiny `longitudeDelta` means a close zoom, at which a store has a marker with its own name.
  // Without this step there may be no button to press: at a delta of 20, a test below finds none.
  await fireEvent(await screen.findByTestId('storesMap'), 'regionChangeComplete', { longitudeDelta: 0.001 });
  await press(name);
  await screen.findByRole('heading', { name });
}

test('a directory that failed to load can be retried', async () => {
  await renderScreen('more');
  // Planned before the map opens, so that its first request for the directory is the one that
  // fails.
  sandbox.plan({ operation: 'StoresList', outcome: 'error' });
  await goTo('stores');
  await press('Tentar novamente');
  expect(await screen.findByRole('button', { name: '3 lojas nesta região' })).toBeVisible();
});

test('on iOS, the map stays where the shopper moved it, until they return to their own position', async () => {
  mockPosition({ latitude: -22.3341, longitude: -47.6418 });
  await openMap();
  const map = await screen.findByTestId('storesMap');
  // A map that follows the user would move back to them after each drag.
  expect(map.props.followsUserLocation).toBeFalsy();
  const store = () => screen.queryByRole('button', { name: 'Mercado Vila Jardim das Acácias' });
  // Zoomed far out, the store loses its own marker. Its return after the press shows that the map
  // has moved back to the shopper, close enough to tell stores apart.
  await fireEvent(map, 'regionChangeComplete', { longitudeDelta: 20 });
  expect(store()).toBeNull();
  await press('Ir para a minha localização');
  expect(store()).toBeVisible();
});

// Android may have stopped tracking the marker by itself, and reports a failed picture by `error` alone.
test.each(['loadEnd', 'error'])('a store’s marker is redrawn a last time after its picture’s %s', async (event) => {
  const { redraw } = NativeMap as unknown as { redraw: jest.Mock };
  // The mock is shared by both rows, so calls left from the first could satisfy the second.
  redraw.mockClear();
  await openMap();
  await fireEvent(await screen.findByTestId('storesMap'), 'regionChangeComplete', { longitudeDelta: 0.001 });
  const name = 'Vila Express Bosque';
  const marker = await screen.findByRole('button', { name });
  expect(marker).toHaveProp('tracksViewChanges', true);
  // No redraw before the event, so the one awaited below can only follow from it.
  expect(redraw).not.toHaveBeenCalledWith(name);
  await fireEvent(marker.queryAll(({ type }) => type === 'Image')[0]!, event);
  await waitFor(() => expect(redraw).toHaveBeenCalledWith(name));
  // Tracking has to end too, but only after the redraw, or the marker could keep the look it had
  // without its picture.
  await waitFor(() => expect(marker).toHaveProp('tracksViewChanges', false));
});

test('viewing a store of another flag selects nothing', async () => {
  await openMap();
  await openStore('Vila Express Bosque');
  await press(/^Abrir no mapa/);
  expect(showLocation).toHaveBeenLastCalledWith(
    expect.objectContaining({
      latitude: -22.2957,
      longitude: -47.5986,
      googleForceLatLon: true,
      title: 'Alameda dos Sabiás, 33, Bosque dos Sabiás - Santa Aurora',
    }),
  );
  // Neither the details nor the route to the store has touched the shopper's flag; that is left to
  // the two buttons.
  expect(selectedFlagIdReactiveVar()).toBe(flagIds.market);
});

// Each row starts from one flag and picks a store of another. `side` decides which button is
// pressed and which saved values are checked: the store for the shop, the unit for the club.
test.each([
  { own: 'market', side: 'tab_club_home', flag: 'emporium', name: 'Empório da Vila Boulevard' },
  // This flag has no club: the tab only appears with the other one.
  { own: 'express', side: 'tab_club_home', flag: 'emporium', name: 'Empório da Vila Boulevard' },
  { own: 'emporium', side: 'tab_home', flag: 'express', name: 'Vila Express Bosque' },
] as const)('choosing a store from $own switches to its flag: $flag opens at $side', async (row) => {
  await openMap(row.own);
  await openStore(row.name);
  await press(row.side === 'tab_home' ? 'Compre online' : 'Confira ofertas');
  await waitFor(() => expect(currentRoute()?.name).toBe(row.side));
  expect(selectedFlagIdReactiveVar()).toBe(flagIds[row.flag]);
  if (row.side === 'tab_home') expect(selectedStoreIdReactiveVar()).toBe('106');
  else
    expect([selectedUnitIdReactiveVar(), storeByFlagReactiveVar()]).toEqual(['u-306', { [flagIds.emporium]: 'u-306' }]);
});

// Without a selected store, `openShop` selects none and changes the flag only if the shopper's own
// has no active shop. So `market` stays, while `emporium` gives way to `express`, the flag of the
// store. Going back doesn't undo that.
test.each([
  { own: 'market', flag: 'market', beneath: 'tab_club_home' },
  // Only the other flag has a shop.
  { own: 'emporium', flag: 'express', beneath: 'tab_more' },
] as const)('a shopper from $own who picks no store sees the flag $flag', async ({ own, flag, beneath }) => {
  await openMap(own, { store: null });
  await openStore('Vila Express Bosque');
  await press('Compre online');
  await waitFor(() => expect(currentRoute()?.name).toBe('delivery_type'));
  await goBack();
  expect([currentRoute()?.name, selectedFlagIdReactiveVar()]).toEqual([beneath, flagIds[flag]]);
});

// The unit `u-306` belongs to `emporium` and the store to `market`. As the flags differ,
// `selectFlag` goes through `chooseUnit`, which replaces the unit along with the flag.
test('with a store of another flag, the club gets its unit too: it would keep the old one’s offers', async () => {
  await openMap('emporium', { unit: 'u-306' });
  await openStore('Mercado Vila Porto Jacarandá');
  await press('Compre online');
  await waitFor(() => expect(currentRoute()?.name).toBe('tab_home'));
  expect([selectedFlagIdReactiveVar(), selectedUnitIdReactiveVar()]).toEqual([flagIds.market, 'u-303']);
});

// The same store as above, but here the unit already belongs to its flag, so `u-301` stays
// although the store has the unit `u-303`.
test('a store of the same flag can be selected for the online shop; the club keeps its unit', async () => {
  await openMap();
  await openStore('Mercado Vila Porto Jacarandá');
  await press('Compre online');
  await waitFor(() => expect(currentRoute()?.name).toBe('tab_home'));
  expect([selectedStoreIdReactiveVar(), selectedUnitIdReactiveVar()]).toEqual(['103', 'u-301']);
});
