/** @jest-environment node */
import { CREATE_ADDRESS } from '@/api/addresses/CreateAddress';
import { DELETE_CONSUMER_ADDRESS_MUTATION } from '@/api/addresses/DeleteConsumerAddress';
import { UPDATE_CONSUMER_ADDRESS_MUTATION } from '@/api/addresses/UpdateConsumerAddress';
import { ME_QUERY } from '@/api/consumer/Me';
import { APP_GEO_CODE_MUTATION } from '@/api/stores/AppGeocode';
import { GET_ALL_STORES_QUERY } from '@/api/stores/GetAllStores';
import { logIn, sandboxClient } from '../client';
import { createSandbox } from '../sandbox';

/**
 * Shared by all tests and reset before each, so the addresses that one test creates don't count in
 * another.
 */
const sandbox = createSandbox();
/**
 * The postal code service is a plain HTTP route, so it's called with fetch and without a GraphQL
 * client.
 */
const lookUp = (postalCode: string) => sandbox.fetch(`/ws/${postalCode}/json/`);

beforeEach(() => sandbox.reset());

it('keeps exactly one main address, and never deletes the last one', async () => {
  const { send } = await logIn(sandbox, 'bruno@example.com');
  const addresses = async () => (await send(ME_QUERY)).data.me.addresses;
  // This city id isn't in the sandbox's list, so the name and state that are sent must be stored.
  // The new address is read from the end of the list, as the app does.
  const create = async (number: string) => {
    const data = { id: null, street: 'Rua A', number, cityId: '3550308', cityName: 'Outra', federativeUnit: 'SP' };
    return (await send(CREATE_ADDRESS, { data })).data.createConsumerAddress.addresses.at(-1);
  };
  // The order matters: the first address of a shopper who has none becomes the main one, and the
  // second must not take over.
  const [first, second] = [await create('1'), await create('2')];
  expect([first.main, second.main]).toEqual([true, false]);
  expect(second).toMatchObject({ number: '2', city: { name: 'Outra', state: { federativeUnit: 'SP' } } });

  await send(UPDATE_CONSUMER_ADDRESS_MUTATION, { data: { id: second.id, main: true } });
  // Sends coordinates alone. Street, city and the main flag must survive, which the next check
  // shows for an address that has just lost its main flag.
  await send(UPDATE_CONSUMER_ADDRESS_MUTATION, { data: { id: first.id, coordinates: { lat: -22, lng: -47 } } });
  expect(await addresses()).toMatchObject([
    { street: 'Rua A', main: false, coordinates: { lat: -22, lng: -47 }, city: { id: '3550308' } },
    { street: 'Rua A', main: true },
  ]);

  const remove = (addressId: string) => send(DELETE_CONSUMER_ADDRESS_MUTATION, { addressId });
  // The second address is the main one at this point, so deleting it must hand the flag to the one
  // that's left.
  expect((await remove(second.id)).data.deleteConsumerAddress.message).toBe('deleted');
  // The refused deletion must leave the last address in place, still as the main one.
  expect((await remove(first.id)).errors?.[0]?.extensions.exception.name).toBe('InvalidDeletionAddressError');
  expect(await addresses()).toMatchObject([{ id: first.id, main: true }]);
});

// A town with a single postal code has no street or neighbourhood, so these are empty strings. An
// unknown code is reported in the body, not by an error status.
it.each([
  ['a street', '13570120', { logradouro: 'Rua dos Jequitibás', bairro: 'Centro', localidade: 'Santa Aurora' }],
  ['a store', '37280030', { logradouro: 'Rua Tropeiro Anselmo', bairro: 'Alto da Serra', uf: 'MG' }],
  ['a whole town', '13570000', { logradouro: '', bairro: '', localidade: 'Santa Aurora', ibge: '3501' }],
  ['an unknown town', '99999999', { erro: true }],
])('looks up the postal code of %s', async (_, postalCode, expected) => {
  expect(await (await lookUp(postalCode)).json()).toMatchObject(expected);
});

it('fails for one postal code on purpose, and refuses an invalid one', async () => {
  // The route accepts eight digits without punctuation, so the usual notation with a hyphen gets a
  // 400.
  expect([(await lookUp('13579999')).status, (await lookUp('13570-120')).status]).toEqual([503, 400]);
});

it('geocodes a street near the stores that serve it, unless no map knows it', async () => {
  const send = sandboxClient(sandbox);
  const geocode = async (street: string, postalCode: string) => {
    const address = { street, number: '48', city: 'Santa Aurora, SP', state: 'SP', postalCode, country: 'Brasil' };
    return (await send(APP_GEO_CODE_MUTATION, { appGeocodeInput: { address } })).data.appGeocode.address;
  };
  // The coordinates come back as strings, while the query for stores takes numbers, hence the
  // conversion below.
  const { lat, lng } = await geocode('Rua das Laranjeiras', '13573-210');
  expect([lat, lng]).toEqual([expect.any(String), expect.any(String)]);
  const { data } = await send(GET_ALL_STORES_QUERY, { coordinates: { lat: Number(lat), lng: Number(lng) } });
  // Other stores may be in the result too; the test requires just these two.
  expect(data.stores.map(({ id }: { id: string }) => id)).toEqual(expect.arrayContaining(['101', '102']));
  // A street that can't be found gives an empty address in a normal answer, not a failed request.
  expect(await geocode('Travessa do Sumidouro', '13570-999')).toBeNull();
});
