import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { cache } from '@/client/cache';
import { selectedStoreIdReactiveVar, temporaryAddressDataReactiveVar } from '@/client/local/persistedVariables';
import { goBack, goTo, press, renderScreen, sandbox, sent, shownRoute, stackedRoutes, told } from '@/testing/app';
import { endSession, logInHere } from '@/testing/loginForm';
import { currentAddress, home, pressTwice, typeAddress, work } from '@/testing/places';

const member = { as: 'ana@example.com', local: { deliveryType: 'DELIVERY', address: home } } as const;
const opened = (name: string) => waitFor(() => expect(shownRoute()?.name).toBe(name));
const toggle = async (name: string) => fireEvent.press(await screen.findByRole('radio', { name }));
const card = (name: RegExp) => screen.findByRole('button', { name });

async function pickWork() {
  await press(/ENDEREÇO SELECIONADO/);
  await press(/Avenida Beira-Rio/);
}

test('another type at the same store goes to its cart; Save waits for that type’s stores', async () => {
  await renderScreen('delivery_mode', member);
  expect(await card(/^Mercado Vila Centro/)).toBeSelected();
  sandbox.plan({ operation: 'GetAllStores', outcome: 'delay', ms: 300 });
  await toggle('Retirada');
  expect(screen.getByRole('button', { name: 'Salvar' })).toBeDisabled();
  await press('Salvar');
  await opened('more');
  await waitFor(() => expect(sent('SaveCartDeliveryType')).toEqual([{ storeId: '9101', deliveryType: 'PICK_UP' }]));
});

test('two presses at once pick, save and go back once', async () => {
  await renderScreen('delivery_mode', member);
  await press(/ENDEREÇO SELECIONADO/);
  await pressTwice(/Jequitibás.*Casa/);
  await card(/^Mercado Vila Centro/);
  expect(stackedRoutes()).toEqual(['more', 'delivery_mode']);
  await toggle('Retirada');
  await pressTwice('Salvar');
  await waitFor(() => expect(sent('SaveCartDeliveryType')).toHaveLength(1));
  expect(stackedRoutes()).toEqual(['more']);
});

test('a failed save closes all the same, and says so', async () => {
  await renderScreen('delivery_mode', member);
  sandbox.plan({ operation: 'SaveCartDeliveryType', outcome: 'error' });
  await press('Salvar');
  await told('Um erro inesperado aconteceu, por favor tente novamente mais tarde', 'danger');
  expect(shownRoute()?.name).toBe('more');
});

test('another address and store become current by Save, and that store’s cart follows', async () => {
  await renderScreen('delivery_mode', member);
  await pickWork();
  await press(/^Mercado Vila Porto/);
  expect(currentAddress()?.id).toBe(home.id);
  await press('Salvar');
  await opened('more');
  expect([currentAddress()?.id, selectedStoreIdReactiveVar()]).toEqual([work.id, '103']);
  await waitFor(() =>
    expect(sent('SaveCartDeliveryType')).toContainEqual({
      storeId: '9103',
      deliveryType: 'DELIVERY',
      addressId: work.id,
    }),
  );
});

test('an address typed before the login is never sent, but stands in the form: it only has to be saved', async () => {
  const address = { ...home, id: '' };
  await renderScreen('delivery_mode', { as: 'bruno@example.com', local: { deliveryType: 'DELIVERY', address } });
  await press('Salvar');
  await opened('address_form_modal');
  expect(await screen.findByTestId('Rua ou avenida')).toHaveDisplayValue(home.street!);
  await endSession();
  await goTo('auth', { redirecting: true });
  await logInHere('bruno@example.com');
  expect(screen.getByTestId('Rua ou avenida')).toHaveDisplayValue(home.street!);

  await press('Salvar o endereço');
  await opened('delivery_mode');
  await press('Salvar');
  await opened('more');
  await waitFor(() => expect(sent('SaveCartDeliveryType')).toHaveLength(1));
  expect(sent('SaveCartDeliveryType')).toEqual([
    { storeId: '9101', deliveryType: 'DELIVERY', addressId: currentAddress()!.id },
  ]);
  expect(currentAddress()!.id).not.toBe('');
});

test('a picked address lives as long as the screen; one left by a killed app doesn’t count', async () => {
  temporaryAddressDataReactiveVar(work);
  await renderScreen('delivery_mode', { ...member, params: { showWarning: true } });
  await screen.findByText('Esta loja não atende neste endereço');
  expect(sent('GetAllStores')).not.toContainEqual({ addressId: work.id });

  await pickWork();
  await card(/^Mercado Vila Porto/);
  expect(screen.queryByText('Esta loja não atende neste endereço')).toBeNull();
  await goBack();
  await waitFor(() => expect(temporaryAddressDataReactiveVar()).toBeNull());
  expect(currentAddress()?.id).toBe(home.id);
});

test('an edit of the cache leaves the shopper’s pick', async () => {
  await renderScreen('delivery_mode', member);
  await press(/^Mercado Vila Jardim/);
  await act(async () => void cache.modify({ id: 'Store:101', fields: { name: () => 'Matriz' } }));
  expect(await card(/^Matriz/)).not.toBeSelected();
  expect(await card(/^Mercado Vila Jardim/)).toBeSelected();
});

test('a failed list is no address out of reach', async () => {
  await renderScreen('delivery_mode', member);
  await card(/^Mercado Vila Centro/);
  sandbox.plan({ operation: 'GetAllStores', outcome: 'error' });
  await pickWork();
  await screen.findByRole('button', { name: 'Tentar novamente' });
  expect(screen.queryByText(/fora da nossa área/)).toBeNull();
  await press('Tentar novamente');
  await card(/^Mercado Vila Porto/);
});

test('who was sent here by the shop’s tab gets there', async () => {
  // He has no order that the shop's home would ask him to review.
  const local = { ...member.local, address: { ...home, id: '1009-home' } };
  await renderScreen('club_home', { as: 'heitor@example.com', local, store: null });
  await goTo('tab_menu', { screen: 'tab_home' });
  await press(/^Mercado Vila Jardim/);
  await press('Salvar');
  await opened('tab_home');
  expect(stackedRoutes()).toEqual(['tab_menu']);
});

describe('the choice of an address', () => {
  test('closes once a new address has become the current one', async () => {
    await renderScreen('delivery_mode', member);
    await press(/ENDEREÇO SELECIONADO/);
    await press('Cadastrar um novo endereço');
    await typeAddress('13610055', '3');
    await press('Salvar o endereço');
    await card(/^Mercado Vila Porto/);
    expect(stackedRoutes()).toEqual(['more', 'delivery_mode']);
  });

  test('closes once only when a form that was given up is followed by a pick', async () => {
    await renderScreen('delivery_mode', member);
    await press(/ENDEREÇO SELECIONADO/);
    await press('Cadastrar um novo endereço');
    await goBack();
    await press(/Avenida Beira-Rio/);
    await card(/^Mercado Vila Porto/);
    expect(stackedRoutes()).toEqual(['more', 'delivery_mode']);
  });

  test('has the stores asked for again once the address in use has its pin', async () => {
    sandbox.do({ action: 'changeCompany', patch: { filterByGeoLocalization: true } });
    sandbox.do({ action: 'removePins' });
    const local = { ...member.local, address: { ...home, coordinates: null } };
    await renderScreen('delivery_mode', { ...member, local });
    await press(/ENDEREÇO SELECIONADO/);
    await press(/Jequitibás.*Casa/);
    const searches = () => sent('GetAllStores').filter(({ addressId }) => addressId).length;
    const before = searches();
    await press('Confirmar endereço');
    await card(/^Mercado Vila Centro/);
    expect(searches()).toBe(before + 1);
  });

  test('asks for the pin that an address lacks, and gets over each failure on the way', async () => {
    sandbox.do({ action: 'changeCompany', patch: { filterByGeoLocalization: true } });
    sandbox.do({ action: 'removePins' });
    await renderScreen('delivery_mode', member);
    sandbox.plan({ operation: 'Addresses', outcome: 'error' });
    await press(/ENDEREÇO SELECIONADO/);
    await press('Tentar novamente');

    sandbox.plan({ operation: 'AppGeocode', outcome: 'error' });
    await press(/Avenida Beira-Rio/);
    await told('Endereço não encontrado. Tente novamente.', 'danger');
    await press(/Avenida Beira-Rio/);

    sandbox.plan({ operation: 'UpdateConsumerAddress', outcome: 'refuse', message: 'no' });
    await press('Confirmar endereço');
    await told('Ocorreu um erro ao salvar o endereço. Tente novamente.', 'danger');
    expect(temporaryAddressDataReactiveVar()).toBeNull();
    await press('Confirmar endereço');

    await press(/^Mercado Vila Porto/);
    await press('Salvar');
    expect(currentAddress()).toMatchObject({ id: work.id, coordinates: work.coordinates });
  });
});
