/*
 * Runs the address book against the sandbox and checks what the shopper sees, which address is
 * current and which requests were sent. Two things are followed separately: the main address,
 * which the server keeps and the checked radio button shows, and the current address, which is
 * local and read with `currentAddress`. Delayed, failed or outdated responses are planned with
 * `sandbox.plan` before the step that sends the request. The fixed waits of 1700 ms outlast the
 * planned 1500 ms, so that the late response is in before the last check.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { ADDRESSES_QUERY } from '@/api';
import { cacheAccess } from '@/client/cache';
import { ADDRESS_QUERY } from '@/client/local/documents';
import type { LocalAddress } from '@/client/local/LocalState';
import {
  currentRoute,
  expectMessage,
  goBack,
  goTo,
  press,
  renderScreen,
  sandbox,
  sent,
  waitForIdle,
} from '@/testing/app';
import { pressWithoutWaiting, pressTwice, tap } from '@/testing/interactions';
import { currentAddress, homeAddress, typeAddress, workAddress } from '@/testing/places';
import { logIn } from '../../../../sandbox/client';

/**
 * This shopper has two addresses, home (Jequitibás) and work (Beira-Rio). The argument sets only
 * the device's current address; the main one on the server is home at first, whichever is passed.
 */
const openAddressBook = (address: LocalAddress) =>
  renderScreen('my_addresses', { as: 'ana@example.com', local: { address } });

/**
 * The second press must have no effect: the first test expects a single deletion request.
 */
async function deleteWorkAddress() {
  await press(/^Gerenciar endereço: Avenida Beira-Rio/);
  await pressTwice('Excluir');
}

// The id 'elsewhere' matches neither saved address, so it shows that a deletion leaves an
// unrelated current address alone.
test.each([
  ['the current address makes the main one current', workAddress, homeAddress.id],
  ['another address keeps the current one', { ...homeAddress, id: 'elsewhere' }, 'elsewhere'],
])('deleting %s', async (_, current, nextId) => {
  await openAddressBook(current);
  await deleteWorkAddress();
  await expectMessage('O endereço foi excluído com sucesso', 'success');
  expect(screen.getAllByRole('radio')).toHaveLength(1);
  expect(currentAddress()?.id).toBe(nextId);
  expect(sent('DeleteConsumerAddress')).toHaveLength(1);
  // Just the request that filled the screen: the deleted address leaves the list without another
  // one.
  expect(sent('Addresses')).toHaveLength(1);
});

test('a deletion whose response was lost is recognised as done', async () => {
  await openAddressBook(workAddress);
  // The server deletes the address, but its answer is lost, so the response alone can't tell the
  // app that it succeeded.
  sandbox.plan({ operation: 'DeleteConsumerAddress', outcome: 'cut' });
  await deleteWorkAddress();
  await expectMessage('O endereço foi excluído com sucesso', 'success');
  expect(currentAddress()?.id).toBe(homeAddress.id);
});

// The first error has a message of its own, the second gets the general one.
test.each([
  ['InvalidDeletionAddressError', 'Você precisa possuir um endereço'],
  ['OtherError', 'Um erro inesperado aconteceu, por favor tente novamente mais tarde'],
])('a deletion that fails with %s changes nothing', async (name, message) => {
  await openAddressBook(workAddress);
  sandbox.plan({ operation: 'DeleteConsumerAddress', outcome: 'error', name });
  await deleteWorkAddress();
  await expectMessage(message, 'danger');
  expect(await screen.findByRole('radio', { name: /Beira-Rio/ })).toBeVisible();
  expect(currentAddress()?.id).toBe(workAddress.id);
});

test('if a new main address is refused, the old one is selected again', async () => {
  await openAddressBook(homeAddress);
  // Home is the main address already, so this press sends nothing: the last line finds only the
  // change to work.
  await press(/Centro ?Casa/);
  sandbox.plan({ operation: 'UpdateConsumerAddress', outcome: 'refuse', message: 'Agora não' });
  await press(/Beira-Rio ?Trabalho/);
  await expectMessage('Agora não', 'danger');
  // Waits, because the selection may have moved to work before the refusal arrived.
  await waitFor(() => expect(screen.getByRole('radio', { name: /Jequitibás/ })).toBeChecked());
  expect(sent('UpdateConsumerAddress')).toEqual([{ data: { id: workAddress.id, main: true } }]);
});

test('of two quick presses the later one decides the main address', async () => {
  await openAddressBook(homeAddress);
  await screen.findByRole('radio', { name: /Jequitibás/, checked: true });
  // Keeps a change pending while the next press follows.
  sandbox.plan({ operation: 'UpdateConsumerAddress', outcome: 'delay', ms: 500 });
  for (const name of [/Beira-Rio ?Trabalho/, /Centro ?Casa/]) await pressWithoutWaiting(name);
  // One list request from opening the screen and one for each of the two changes.
  await waitFor(() => expect(sent('Addresses')).toHaveLength(3));
  await waitForIdle();
  expect(screen.getByRole('radio', { name: /Jequitibás/ })).toBeChecked();
});

test('a list request that fails late doesn’t bring back an older main address', async () => {
  await openAddressBook(homeAddress);
  await press(/Beira-Rio ?Trabalho/);
  await screen.findByRole('radio', { name: /Beira-Rio/, checked: true });
  await waitForIdle();

  // The steps so far have already requested the list, so the next request is counted from here.
  const requestCount = sent('Addresses').length;
  sandbox.plan({ operation: 'Addresses', outcome: 'error', ms: 1500 });
  // The change to home succeeds, but the list request that follows it fails 1.5 seconds later.
  await pressWithoutWaiting(/Centro ?Casa/);
  await waitFor(() => expect(sent('Addresses')).toHaveLength(requestCount + 1));
  // A second session makes work the main address again without the app knowing. Returning to the
  // screen fetches this newer state, which the late failure mustn't replace with home.
  const { send } = await logIn(sandbox, 'ana@example.com');
  await send(`mutation { updateConsumerAddress(data: { id: "${workAddress.id}", main: true }) { message } }`);
  await goTo('work_us');
  await goBack();
  await new Promise((resolve) => setTimeout(resolve, 1700));
  expect(screen.getByRole('radio', { name: /Beira-Rio/ })).toBeChecked();
});

test('after a slow deletion, whichever address is the main one by then becomes the current one', async () => {
  await renderScreen('my_addresses', { as: 'gilda@example.com' });
  await screen.findByRole('radio', { checked: true });
  // Looks the button up at each call, since an element kept from before a change of the list could
  // be stale.
  const radio = (index: number) => screen.getAllByRole('radio')[index]!;
  const chooseMain = async (index: number) => {
    await tap(radio(index));
    await expectMessage('O endereço principal foi alterado com sucesso', 'success');
  };
  await chooseMain(1);
  const [first] = (await (await logIn(sandbox, 'gilda@example.com')).send(ADDRESSES_QUERY)).data.address_list.addresses;
  // Makes the first address the current one directly in the cache, so that deleting it requires a
  // successor.
  await act(async () => void cacheAccess.writeQuery(ADDRESS_QUERY, { address: first }));

  sandbox.plan({ operation: 'DeleteConsumerAddress', outcome: 'delay', ms: 1500 });
  await fireEvent.press(screen.getAllByLabelText(/^Gerenciar endereço/)[0]!);
  await pressWithoutWaiting('Excluir');
  // The main address changes while the deletion is still pending: a successor chosen at the moment
  // of the press would be outdated by the end.
  await chooseMain(1);
  await expectMessage('O endereço foi excluído com sucesso', 'success');
  await waitFor(() => expect(radio(1)).toBeChecked());
  expect(currentAddress()?.id).toBe('1008-3');
});

describe('a saved change shows even if refetching the list fails', () => {
  // Repeated attempts fail as well, so what the screen shows must come from the change itself and
  // not from a new list.
  const failRefetches = () => sandbox.plan({ operation: 'Addresses', outcome: 'error', times: 9 });

  test('another main address', async () => {
    await openAddressBook(homeAddress);
    await screen.findByRole('radio', { name: /Jequitibás/, checked: true });
    failRefetches();
    await press(/Beira-Rio ?Trabalho/);
    await expectMessage('O endereço principal foi alterado com sucesso', 'success');
    await screen.findByRole('radio', { name: /Beira-Rio/, checked: true });
    // Home stays the current address and only loses its `main` flag: choosing a main address
    // doesn't make it the current one.
    expect(currentAddress()).toMatchObject({ id: homeAddress.id, street: homeAddress.street, main: false });
  });

  test('another main address, even if an older response with the previous one arrives later', async () => {
    await renderScreen('my_addresses', { as: 'gilda@example.com' });
    await screen.findByRole('radio', { checked: true });
    const radio = (index: number) => screen.getAllByRole('radio')[index]!;
    // Holds back two lists, the one after the first change and the one on returning to the screen.
    // Both have index 1 as the main address, so they contradict the choice of index 2 by the time
    // they arrive.
    sandbox.plan({ operation: 'Addresses', outcome: 'late', ms: 1500, times: 2 });
    await tap(radio(1));
    await waitFor(() => expect(sent('Addresses')).toHaveLength(2));
    await goTo('work_us');
    await goBack();
    await waitFor(() => expect(sent('Addresses')).toHaveLength(3));
    failRefetches();
    await tap(radio(2));
    await expectMessage('O endereço principal foi alterado com sucesso', 'success');
    await new Promise((resolve) => setTimeout(resolve, 1700));
    expect(radio(2)).toBeChecked();
  });

  test('another city for the current address', async () => {
    await openAddressBook(homeAddress);
    await press(/^Gerenciar endereço: Rua dos Jequitibás/);
    await press('Editar');
    await typeAddress('37280030', '9');
    // The city follows from the postal code; saving before it has changed could send the old one.
    await waitFor(() => expect(screen.getByTestId('Cidade')).toHaveDisplayValue(/MG$/));
    failRefetches();
    await press('Salvar o endereço');
    await waitFor(() => expect(currentRoute()?.name).toBe('my_addresses'));

    // Street and city are read from the request that was sent, so the test doesn't depend on what
    // the postal code yields.
    const [{ data: saved }] = sent('UpdateConsumerAddress') as [{ data: { street: string; cityName: string } }];
    expect(await screen.findByRole('radio', { name: new RegExp(`${saved.street}, 9`) })).toBeChecked();
    // The coordinates must be gone too: those of the former street would be wrong for the new one.
    expect(currentAddress()).toMatchObject({
      id: homeAddress.id,
      postalCode: '37280030',
      number: '9',
      coordinates: null,
      city: { name: saved.cityName, state: { federativeUnit: 'MG' } },
    });
  });
});

test('a list that was requested before a change brings back neither the deleted address nor the former main one', async () => {
  await openAddressBook(homeAddress);
  await screen.findByRole('radio', { name: /Jequitibás/, checked: true });
  // Applies to the request made on returning to the screen. Its list still has both addresses,
  // with home as the main one, and arrives after work has become the main address and home is
  // deleted.
  sandbox.plan({ operation: 'Addresses', outcome: 'late', ms: 1500 });
  await goTo('work_us');
  await goBack();
  await waitFor(() => expect(sent('Addresses')).toHaveLength(2));

  await press(/Beira-Rio ?Trabalho/);
  await expectMessage('O endereço principal foi alterado com sucesso', 'success');
  await press(/^Gerenciar endereço: Rua dos Jequitibás/);
  await press('Excluir');
  await expectMessage('O endereço foi excluído com sucesso', 'success');
  await new Promise((resolve) => setTimeout(resolve, 1700));
  expect(screen.getAllByRole('radio')).toHaveLength(1);
  expect(screen.getByRole('radio', { name: /Beira-Rio/ })).toBeChecked();
});

test('a guest is sent to the login, and leaves the screen on coming back without logging in', async () => {
  await renderScreen('my_addresses');
  await waitFor(() => expect(currentRoute()?.name).toBe('auth'));
  await goBack();
  // Coming back still logged out must not lead to the login again, or the guest could never get
  // past this screen.
  await waitFor(() => expect(currentRoute()?.name).toBe('more'));
  expect(sent('Addresses')).toEqual([]);
});
