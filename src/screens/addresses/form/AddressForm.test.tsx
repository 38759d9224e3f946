/*
 * Runs the address form against a sandboxed back end and checks three things: the requests that
 * were sent, the route the shopper ends on and the address kept as the current one. The tests
 * cover the pin, failed and lost responses, repeated presses, guests and editing. Most of them
 * fill in the form, plan how an operation will answer, save, and then count the requests, since
 * creating an address twice is the main thing to prevent.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { translate } from '@/translations';
import {
  currentRoute,
  expectMessage,
  goBack,
  goTo,
  messages,
  press,
  renderScreen,
  sandbox,
  sent,
  waitForIdle,
} from '@/testing/app';
import { endSession } from '@/testing/loginForm';
import { pressWithoutWaiting, pressTwice, type } from '@/testing/interactions';
import { currentAddress, homeAddress, movePinTo, typeAddress, workAddress } from '@/testing/places';
import { changeResponses, holdResponse } from '@/testing/sandbox';

const as = 'ana@example.com';
const save = () => press('Salvar o endereço');
/**
 * Leaves out the store requests without a postal code, so that only searches for an address are
 * counted.
 */
const storeSearches = () => sent('GetAllStores').filter(({ postalCode }) => postalCode);
const waitForRoute = (name: string) => waitFor(() => expect(currentRoute()?.name).toBe(name));
/**
 * With this company setting, the form asks for a confirmed pin before it saves.
 */
const requirePin = () => sandbox.do({ action: 'changeCompany', patch: { filterByGeoLocalization: true } });

test('a confirmed pin is used for the address, the search and the store selection', async () => {
  requirePin();
  await renderScreen('address_form', { as, store: null });
  await typeAddress('13570120', '7');
  await type('Complemento', 'Fundos');
  await save();
  const { latitude, longitude } = (await screen.findByTestId('pinMap')).props.initialRegion;
  // The pin is moved off its first position, so that the checks can tell the confirmed place from
  // the geocoded one.
  const pin = { latitude: latitude + 0.001, longitude };
  await movePinTo(pin);
  await press('Confirmar endereço');
  await waitForRoute('select_store');

  const coordinates = { lat: pin.latitude, lng: longitude };
  expect(sent('AppGeocode')[0]!.appGeocodeInput).toMatchObject({
    address: { city: 'Santa Aurora, SP', state: 'SP', postalCode: '13570-120', country: 'Brasil' },
    options: { providers: ['GoogleMapsProvider', 'HereMapsProvider'] },
  });
  // The saved address has only the digits of the postal code, '13570120', and the city without its
  // state, while the search and the route below keep the form's '13570-120'.
  expect(sent('CreateAddress')).toEqual([
    {
      data: {
        id: null,
        type: 'HOME',
        postalCode: '13570120',
        street: 'Rua dos Jequitibás',
        number: '7',
        complement: 'Fundos',
        neighborhood: 'Centro',
        cityId: '3501',
        cityName: 'Santa Aurora',
        federativeUnit: 'SP',
        coordinates,
      },
    },
  ]);
  expect(storeSearches()[0]).toEqual({ postalCode: '13570-120', coordinates, pickup: null });
  expect(currentRoute()?.params).toEqual({ type: 'postalCode', postalCode: '13570-120', ...pin });
});

test('a house number that is corrected during the geocoding is the one that is saved', async () => {
  requirePin();
  await renderScreen('address_form', { as, params: { origin: 'configuration' } });
  await typeAddress('13570120', '7');
  // The delay leaves time to type the other number while the geocoding is still running.
  sandbox.plan({ operation: 'AppGeocode', outcome: 'delay', ms: 500 });
  await pressWithoutWaiting('Salvar o endereço');
  await type('Número', '9');
  // The first pin belongs to number 7, so confirming it geocodes the address again with number 9.
  // The second press confirms the new pin, which makes two geocodings but one saved address.
  await press('Confirmar endereço');
  await press('Confirmar endereço');
  await waitForRoute('more');
  expect(sent('CreateAddress')).toMatchObject([{ data: { number: '9' } }]);
  expect(sent('AppGeocode')).toHaveLength(2);
});

test('an address that can’t be geocoded is not saved', async () => {
  requirePin();
  await renderScreen('address_form', { as });
  await typeAddress('13570999', '7');
  await save();
  await expectMessage('Endereço não encontrado. Tente novamente.', 'danger');
  // The geocoding comes before the saving, so its failure must leave nothing sent.
  expect(sent('CreateAddress')).toEqual([]);
});

test('after a failed search, saving again only searches', async () => {
  await renderScreen('address_form', { as, store: null });
  await typeAddress('13570120', '7');
  sandbox.plan({ operation: 'GetAllStores', outcome: 'error', message: 'Fora do ar' });
  await save();
  await expectMessage('Fora do ar', 'danger');
  await save();
  await waitForRoute('select_store');
  // The values are unchanged since the first press, so the form finds the address it has already
  // created and goes straight to the search.
  expect(sent('CreateAddress')).toHaveLength(1);
});

test('two presses at once create one address; it becomes the current one even if the shopper leaves before the response', async () => {
  await renderScreen('address_form', { as, params: { saveOnCache: true, origin: 'configuration' } });
  await typeAddress('13570120', '7');
  // Holding the response makes sure that the shopper leaves while the request is still open.
  const response = holdResponse('CreateAddress');
  await pressTwice('Salvar o endereço');
  await response.arrival;
  await goBack();
  response.release();
  // Only the navigation after saving depends on the focus of the screen; the current address is
  // stored either way.
  await waitFor(() => expect(currentAddress()).toMatchObject({ postalCode: '13570120', number: '7' }));
  expect(sent('CreateAddress')).toHaveLength(1);
});

test.each(['cut', 'linger'] as const)('an address whose response was lost is created once: "%s"', async (outcome) => {
  await renderScreen('address_form', { as, params: { saveOnCache: true, origin: 'configuration' } });
  await typeAddress('13570120', '7');
  sandbox.plan({ operation: 'CreateAddress', outcome, ms: 500 });
  await save();
  // After "cut" one press is enough. After "linger" the form reports an unknown outcome, and the
  // shopper saves again once the planned 500 ms have passed. Both ways, a single request to create
  // the address is expected.
  if (outcome === 'linger') {
    await expectMessage(translate('errors.unknown_outcome'), 'danger');
    await new Promise((resolve) => setTimeout(resolve, 500));
    await save();
  }
  await waitForRoute('more');
  expect(sent('CreateAddress')).toHaveLength(1);
  // The id may be anything but empty, since an empty id marks an address that was stored without
  // the back end.
  expect(currentAddress()).toMatchObject({ id: expect.stringMatching(/./), postalCode: '13570120', number: '7' });
});

test('when opened again with other params, the form starts empty', async () => {
  await renderScreen('address_form', { as });
  await typeAddress('13570120', '7');
  await goTo('address_form', { origin: 'configuration' });
  expect(await screen.findByTestId('CEP')).toHaveDisplayValue('');
});

test('a guest’s address stays on the device', async () => {
  await renderScreen('address_form_modal', { params: { saveOnCache: true, origin: 'addressSheet' } });
  await typeAddress('13570120', '12/14');
  await save();
  await waitForRoute('more');
  const city = { name: 'Santa Aurora, SP' };
  // A guest's address has an empty id, and its city keeps the state that is cut off for the back
  // end.
  expect(currentAddress()).toMatchObject({ id: '', postalCode: '13570120', number: '12/14', city });
  expect(sent('CreateAddress')).toEqual([]);
});

describe('editing', () => {
  const edit = (id: string) =>
    renderScreen('address_form', { as, params: { id, origin: 'configuration' }, local: { address: homeAddress } });

  // The first case edits the current address, which must take the new number. The second edits
  // another one, so the current address must keep its own.
  test.each([
    { address: homeAddress, number: '9' },
    { address: workAddress, number: homeAddress.number },
  ])('a new number for $address.id drops its pin, the current address has $number', async ({ address, number }) => {
    const { id, street, complement } = address;
    // Makes the back end return city ids as numbers, to check that the update still sends them as
    // strings. The two operations hold their addresses under different keys, me and address_list.
    for (const operation of ['Me', 'Addresses'])
      changeResponses(operation, ({ data }) => {
        for (const { city } of (data.me ?? data.address_list).addresses) city.id = Number(city.id);
      });
    await edit(id);
    await type('Número', '9');
    await save();
    await waitForRoute('more');
    expect(sent('UpdateConsumerAddress')).toMatchObject([
      { data: { id, street, number: '9', complement, cityId: address.city!.id, coordinates: null } },
    ]);
    expect(currentAddress()).toMatchObject({ id: homeAddress.id, number });
  });

  test('the end of the session shows no error, and keeps what was typed', async () => {
    await edit(homeAddress.id);
    await type('Número', '9');
    await endSession();
    await waitForIdle();
    expect(messages()).toEqual([]);
    expect(screen.getByTestId('Número')).toHaveDisplayValue('9');
  });

  test('a cleared complement is sent too; a refusal keeps the form open', async () => {
    await edit(homeAddress.id);
    await type('Complemento', '');
    // The text of the refusal, 'no', isn't what the shopper sees: the form shows its own message.
    sandbox.plan({ operation: 'UpdateConsumerAddress', outcome: 'refuse', message: 'no' });
    await save();
    await expectMessage('Ocorreu um erro ao salvar o endereço. Tente novamente.', 'danger');
    expect(sent('UpdateConsumerAddress')).toMatchObject([{ data: { complement: '' } }]);
    expect(currentRoute()?.name).toBe('address_form');
  });
});
