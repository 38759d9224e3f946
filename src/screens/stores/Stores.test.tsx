import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { showLocation } from 'react-native-map-link';
import {
  selectedFlagIdReactiveVar,
  selectedStoreIdReactiveVar,
  selectedUnitIdReactiveVar,
  storeByFlagReactiveVar,
} from '@/client/local/persistedVariables';
import { goBack, goTo, press, renderScreen, sandbox, shownRoute } from '@/testing/app';
import { flagIds } from '../../../sandbox/data/retailer';

const openMap = () => renderScreen('stores', { over: 'tab_club_home', flag: flagIds.market });

async function openStore(name: string) {
  await fireEvent(await screen.findByTestId('storesMap'), 'regionChangeComplete', { longitudeDelta: 0.001 });
  await press(name);
  await screen.findByRole('heading', { name });
}

test('a failed directory can be asked again', async () => {
  await renderScreen('more');
  sandbox.plan({ operation: 'StoresList', outcome: 'error' });
  await goTo('stores');
  await press('Tentar novamente');
  expect(await screen.findByRole('button', { name: '3 lojas nesta região' })).toBeVisible();
});

test('a store of a brand without a club keeps its details open, and the map restores the brand', async () => {
  await openMap();
  await openStore('Vila Express Bosque');
  expect(selectedFlagIdReactiveVar()).toBe(flagIds.express);
  await press(/^Abrir no mapa/);
  expect(showLocation).toHaveBeenLastCalledWith(
    expect.objectContaining({
      latitude: -22.2957,
      longitude: -47.5986,
      title: 'Alameda dos Sabiás, 33, Bosque dos Sabiás - Santa Aurora',
    }),
  );
  await goBack();
  await waitFor(() => expect(selectedFlagIdReactiveVar()).toBe(flagIds.market));
});

test('a store becomes the club’s unit under its own brand', async () => {
  await openMap();
  await openStore('Empório da Vila Boulevard');
  await press('Confira ofertas');
  await waitFor(() => expect(shownRoute()?.name).toBe('tab_club_home'));
  expect([selectedFlagIdReactiveVar(), selectedUnitIdReactiveVar()]).toEqual([flagIds.emporium, 'u-306']);
  expect(storeByFlagReactiveVar()).toEqual({ [flagIds.emporium]: 'u-306' });
});

test('a store becomes the online shop’s', async () => {
  await openMap();
  await openStore('Mercado Vila Porto Jacarandá');
  await press('Compre online');
  await waitFor(() => expect(shownRoute()?.name).toBe('tab_home'));
  expect(selectedStoreIdReactiveVar()).toBe('103');
});
