/*
 * Drives the delivery mode screen and the address selection through the rendered app, then checks
 * the visible texts, the stacked routes and the requests sent to a sandbox. Planned outcomes make
 * an operation slow or let it fail, so each plan has to be set before the action that causes the
 * request. Some tests also read the persisted variables, to tell a temporary choice from a saved
 * one.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { cache } from '@/client/cache';
import { selectedStoreIdReactiveVar, temporaryAddressDataReactiveVar } from '@/client/local/persistedVariables';
import {
  currentRoute,
  expectMessage,
  goBack,
  goTo,
  press,
  renderScreen,
  sandbox,
  sent,
  stackedRoutes,
} from '@/testing/app';
import { endSession, logInOnScreen } from '@/testing/loginForm';
import { pressTwice } from '@/testing/interactions';
import { currentAddress, homeAddress, typeAddress, workAddress } from '@/testing/places';

const member = { as: 'ana@example.com', local: { deliveryType: 'DELIVERY', address: homeAddress } } as const;
const waitForRoute = (name: string) => waitFor(() => expect(currentRoute()?.name).toBe(name));
const selectType = async (name: string) => fireEvent.press(await screen.findByRole('radio', { name }));
const findStoreCard = (name: RegExp) => screen.findByRole('button', { name });

/**
 * Works only while delivery is chosen and an address is set, because `ModeChoices` doesn't render
 * the box for the first press otherwise.
 */
async function selectWorkAddress() {
  await press(/ENDEREÇO SELECIONADO/);
  await press(/Avenida Beira-Rio/);
}

test('another delivery type is saved to the store’s cart; Save is disabled until that type’s stores have loaded', async () => {
  await renderScreen('delivery_mode', member);
  expect(await findStoreCard(/^Mercado Vila Centro/)).toBeSelected();
  // Planned after the first list has loaded, so that the delay applies to the request for the
  // pickup stores.
  sandbox.plan({ operation: 'GetAllStores', outcome: 'delay', ms: 300 });
  await selectType('Retirada');
  // The provider's list is empty while loading, which leaves no chosen store and so disables the
  // button.
  expect(screen.getByRole('button', { name: 'Salvar' })).toBeDisabled();
  await press('Salvar');
  await waitForRoute('more');
  await waitFor(() => expect(sent('SaveCartDeliveryType')).toEqual([{ storeId: '9101', deliveryType: 'PICK_UP' }]));
});

test('double presses pick, save and go back only once', async () => {
  await renderScreen('delivery_mode', member);
  await press(/ENDEREÇO SELECIONADO/);
  await pressTwice(/Jequitibás.*Casa/);
  await findStoreCard(/^Mercado Vila Centro/);
  // A second `back` from the address selection would have removed `delivery_mode` too.
  expect(stackedRoutes()).toEqual(['more', 'delivery_mode']);
  await selectType('Retirada');
  await pressTwice('Salvar');
  await waitFor(() => expect(sent('SaveCartDeliveryType')).toHaveLength(1));
  expect(stackedRoutes()).toEqual(['more']);
});

test('a failed save still closes the screen, and shows an error', async () => {
  await renderScreen('delivery_mode', member);
  sandbox.plan({ operation: 'SaveCartDeliveryType', outcome: 'error' });
  await press('Salvar');
  await expectMessage('Um erro inesperado aconteceu, por favor tente novamente mais tarde', 'danger');
  // Checked after the message has appeared, so the request is known to have failed by then.
  expect(currentRoute()?.name).toBe('more');
});

// The first row goes from home to work and expects store 103, the second from work to home and
// expects store 101. `from` is the current address at the start, `to` the one that is picked.
test.each([
  ['address and store', homeAddress, workAddress, /^Mercado Vila Porto/, '103'],
  ['address', workAddress, homeAddress, /^Mercado Vila Centro/, '101'],
] as const)('Save makes another %s current, and updates that store’s cart', async (_, from, to, store, storeId) => {
  await renderScreen('delivery_mode', { ...member, local: { ...member.local, address: from } });
  await press(/ENDEREÇO SELECIONADO/);
  await press(new RegExp(to.street!));
  await press(store);
  // Until Save is pressed, the pick lives in the temporary variable alone.
  expect(currentAddress()?.id).toBe(from.id);
  await press('Salvar');
  await waitForRoute('more');
  expect([currentAddress()?.id, selectedStoreIdReactiveVar()]).toEqual([to.id, storeId]);
  // The cart request carries the store's id with a 9 in front: 103 becomes `9103`.
  // `toContainEqual` allows for other requests of the same operation.
  await waitFor(() =>
    expect(sent('SaveCartDeliveryType')).toContainEqual({
      storeId: `9${storeId}`,
      deliveryType: 'DELIVERY',
      addressId: to.id,
    }),
  );
});

test('an address typed before the login is never sent, but prefills the form: it only has to be saved', async () => {
  const address = { ...homeAddress, id: '' };
  await renderScreen('delivery_mode', { as: 'bruno@example.com', local: { deliveryType: 'DELIVERY', address } });
  await press('Salvar');
  await waitForRoute('address_form_modal');
  expect(await screen.findByTestId('Rua ou avenida')).toHaveDisplayValue(homeAddress.street!);
  // The session ends while the form is open, so this covers the login in between: the typed street
  // must still be there afterwards.
  await endSession();
  await goTo('auth', { redirecting: true });
  await logInOnScreen('bruno@example.com');
  expect(screen.getByTestId('Rua ou avenida')).toHaveDisplayValue(homeAddress.street!);

  await press('Salvar o endereço');
  await waitForRoute('delivery_mode');
  await press('Salvar');
  await waitForRoute('more');
  // One request in the whole test proves that the first press on Salvar sent none and just led to
  // the form.
  await waitFor(() => expect(sent('SaveCartDeliveryType')).toHaveLength(1));
  expect(sent('SaveCartDeliveryType')).toEqual([
    { storeId: '9101', deliveryType: 'DELIVERY', addressId: currentAddress()!.id },
  ]);
  expect(currentAddress()!.id).not.toBe('');
});

test('a picked address lasts as long as the screen; one left by a killed app is ignored', async () => {
  // Set before rendering, as if an earlier run of the app had left it behind.
  temporaryAddressDataReactiveVar(workAddress);
  await renderScreen('delivery_mode', { ...member, params: { showWarning: true } });
  await screen.findByText('Esta loja não atende neste endereço');
  // Hiding the stale address isn't enough: it must not have been used to request stores either.
  expect(sent('GetAllStores')).not.toContainEqual({ addressId: workAddress.id });

  await selectWorkAddress();
  await findStoreCard(/^Mercado Vila Porto/);
  expect(screen.queryByText('Esta loja não atende neste endereço')).toBeNull();
  await goBack();
  // The variable is reset by an effect's cleanup when the screen unmounts, which may come after
  // the route change, hence the wait.
  await waitFor(() => expect(temporaryAddressDataReactiveVar()).toBeNull());
  expect(currentAddress()?.id).toBe(homeAddress.id);
});

test('a cache update keeps the shopper’s selection', async () => {
  await renderScreen('delivery_mode', member);
  await press(/^Mercado Vila Jardim/);
  // Renames the store that isn't selected. The query then delivers new data under the same
  // variables, so the provider keeps its choice and finds the store by id again.
  await act(async () => void cache.modify({ id: 'Store:101', fields: { name: () => 'Matriz' } }));
  expect(await findStoreCard(/^Matriz/)).not.toBeSelected();
  expect(await findStoreCard(/^Mercado Vila Jardim/)).toBeSelected();
});

test('a failed request is not shown as an address out of range', async () => {
  await renderScreen('delivery_mode', member);
  await findStoreCard(/^Mercado Vila Centro/);
  sandbox.plan({ operation: 'GetAllStores', outcome: 'error' });
  await selectWorkAddress();
  await screen.findByRole('button', { name: 'Tentar novamente' });
  // A failure leaves the list empty, just as an address without stores does. `NoStores` has to
  // offer the retry before it gets to the out-of-range text.
  expect(screen.queryByText(/fora da nossa área/)).toBeNull();
  await press('Tentar novamente');
  await findStoreCard(/^Mercado Vila Porto/);
});

test('after a redirect from the shop’s tab, saving opens that tab', async () => {
  // This shopper has no order that the shop's home would ask them to review.
  const local = { ...member.local, address: { ...homeAddress, id: '1009-home' } };
  // Starts outside the shop and without a store, so that opening the shop's tab leads to the store
  // choice first.
  await renderScreen('club_home', { as: 'heitor@example.com', local, store: null });
  await goTo('tab_menu', { screen: 'tab_home' });
  await press(/^Mercado Vila Jardim/);
  await press('Salvar');
  await waitForRoute('tab_home');
  // Neither the starting screen nor `delivery_mode` may remain below the tabs.
  expect(stackedRoutes()).toEqual(['tab_menu']);
});

describe('the address selection', () => {
  test('closes once a new address has become the current one', async () => {
    await renderScreen('delivery_mode', member);
    await press(/ENDEREÇO SELECIONADO/);
    await press('Cadastrar um novo endereço');
    await typeAddress('13610055', '3');
    await press('Salvar o endereço');
    await findStoreCard(/^Mercado Vila Porto/);
    expect(stackedRoutes()).toEqual(['more', 'delivery_mode']);
  });

  // Cancelling leaves the selection as it was, so the list stays open. The later pick changes the
  // selected id, and that must not make the focus check go back once more.
  test('closes only once if an address is picked after the form was cancelled', async () => {
    await renderScreen('delivery_mode', member);
    await press(/ENDEREÇO SELECIONADO/);
    await press('Cadastrar um novo endereço');
    await goBack();
    await press(/Avenida Beira-Rio/);
    await findStoreCard(/^Mercado Vila Porto/);
    expect(stackedRoutes()).toEqual(['more', 'delivery_mode']);
  });

  test('refetches the stores once the current address has its pin', async () => {
    sandbox.do({ action: 'changeCompany', patch: { filterByGeoLocalization: true } });
    sandbox.do({ action: 'removePins' });
    const local = { ...member.local, address: { ...homeAddress, coordinates: null } };
    await renderScreen('delivery_mode', { ...member, local });
    await press(/ENDEREÇO SELECIONADO/);
    await press(/Jequitibás.*Casa/);
    // Counts just the requests made for an address, which leaves out any sent without one.
    const countStoreRequests = () => sent('GetAllStores').filter(({ addressId }) => addressId).length;
    const before = countStoreRequests();
    await press('Confirmar endereço');
    await findStoreCard(/^Mercado Vila Centro/);
    // The address keeps its id when it gets its pin, so the query's variables don't change. The
    // additional request therefore has to come from the provider's explicit refetch, and it must
    // happen once.
    expect(countStoreRequests()).toBe(before + 1);
  });

  // Follows one address through three failures in a row: loading the list, locating the address
  // and saving its pin. After each, repeating the same step must work without leaving the screen.
  test('asks for the missing pin of an address, and recovers from each failure on the way', async () => {
    sandbox.do({ action: 'changeCompany', patch: { filterByGeoLocalization: true } });
    // With the filter on and the pins gone, picking an address has to go through the map.
    sandbox.do({ action: 'removePins' });
    await renderScreen('delivery_mode', member);
    sandbox.plan({ operation: 'Addresses', outcome: 'error' });
    await press(/ENDEREÇO SELECIONADO/);
    await press('Tentar novamente');

    sandbox.plan({ operation: 'AppGeocode', outcome: 'error' });
    await press(/Avenida Beira-Rio/);
    await expectMessage('Endereço não encontrado. Tente novamente.', 'danger');
    await press(/Avenida Beira-Rio/);

    sandbox.plan({ operation: 'UpdateConsumerAddress', outcome: 'refuse', message: 'no' });
    await press('Confirmar endereço');
    await expectMessage('Ocorreu um erro ao salvar o endereço. Tente novamente.', 'danger');
    // A refused pin must not select the address; the map stays open for the second press.
    expect(temporaryAddressDataReactiveVar()).toBeNull();
    await press('Confirmar endereço');

    await press(/^Mercado Vila Porto/);
    await press('Salvar');
    expect(currentAddress()).toMatchObject({ id: workAddress.id, coordinates: workAddress.coordinates });
  });
});
