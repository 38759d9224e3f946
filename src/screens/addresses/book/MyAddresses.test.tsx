import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { ADDRESSES_QUERY } from '@/api';
import { cacheAccess } from '@/client/cache';
import { ADDRESS_QUERY } from '@/client/local/documents';
import type { LocalAddress } from '@/client/local/LocalState';
import { goBack, goTo, press, renderScreen, sandbox, sent, settled, shownRoute, told } from '@/testing/app';
import { currentAddress, home, pressAndGoOn, pressTwice, tap, typeAddress, work } from '@/testing/places';
import { signIn } from '../../../../sandbox/ask';

const openBook = (address: LocalAddress) => renderScreen('my_addresses', { as: 'ana@example.com', local: { address } });

async function deleteWork() {
  await press(/^Gerenciar endereço: Avenida Beira-Rio/);
  await pressTwice('Excluir');
}

test.each([
  ['the current address hands over to the main one', work, home.id],
  ['another leaves the current one', { ...home, id: 'elsewhere' }, 'elsewhere'],
])('deleting %s', async (_, current, nextId) => {
  await openBook(current);
  await deleteWork();
  await told('O endereço foi excluído com sucesso', 'success');
  expect(screen.getAllByRole('radio')).toHaveLength(1);
  expect(currentAddress()?.id).toBe(nextId);
  expect(sent('DeleteConsumerAddress')).toHaveLength(1);
  expect(sent('Addresses')).toHaveLength(1);
});

test('a deletion whose answer was lost is found to be made', async () => {
  await openBook(work);
  sandbox.plan({ operation: 'DeleteConsumerAddress', outcome: 'cut' });
  await deleteWork();
  await told('O endereço foi excluído com sucesso', 'success');
  expect(currentAddress()?.id).toBe(home.id);
});

test.each([
  ['InvalidDeletionAddressError', 'Você precisa possuir um endereço'],
  ['OtherError', 'Um erro inesperado aconteceu, por favor tente novamente mais tarde'],
])('a deletion that fails with %s changes nothing', async (name, message) => {
  await openBook(work);
  sandbox.plan({ operation: 'DeleteConsumerAddress', outcome: 'error', name });
  await deleteWork();
  await told(message, 'danger');
  expect(await screen.findByRole('radio', { name: /Beira-Rio/ })).toBeVisible();
  expect(currentAddress()?.id).toBe(work.id);
});

test('a refused main address gives the mark back', async () => {
  await openBook(home);
  await press(/Centro ?Casa/);
  sandbox.plan({ operation: 'UpdateConsumerAddress', outcome: 'refuse', message: 'Agora não' });
  await press(/Beira-Rio ?Trabalho/);
  await told('Agora não', 'danger');
  await waitFor(() => expect(screen.getByRole('radio', { name: /Jequitibás/ })).toBeChecked());
  expect(sent('UpdateConsumerAddress')).toEqual([{ data: { id: work.id, main: true } }]);
});

test('of two quick presses the later one decides the main address', async () => {
  await openBook(home);
  await screen.findByRole('radio', { name: /Jequitibás/, checked: true });
  sandbox.plan({ operation: 'UpdateConsumerAddress', outcome: 'delay', ms: 500 });
  for (const name of [/Beira-Rio ?Trabalho/, /Centro ?Casa/]) await pressAndGoOn(name);
  await waitFor(() => expect(sent('Addresses')).toHaveLength(3));
  await settled();
  expect(screen.getByRole('radio', { name: /Jequitibás/ })).toBeChecked();
});

test('the current address isn’t made the main one again by a list that fails late', async () => {
  await openBook(home);
  await press(/Beira-Rio ?Trabalho/);
  await screen.findByRole('radio', { name: /Beira-Rio/, checked: true });
  await settled();

  const asked = sent('Addresses').length;
  sandbox.plan({ operation: 'Addresses', outcome: 'error', ms: 1500 });
  await pressAndGoOn(/Centro ?Casa/);
  await waitFor(() => expect(sent('Addresses')).toHaveLength(asked + 1));
  const { ask } = await signIn(sandbox, 'ana@example.com');
  await ask(`mutation { updateConsumerAddress(data: { id: "${work.id}", main: true }) { message } }`);
  await goTo('work_us');
  await goBack();
  await new Promise((resolve) => setTimeout(resolve, 1700));
  expect(screen.getByRole('radio', { name: /Beira-Rio/ })).toBeChecked();
});

test('what becomes the current address after a slow deletion is known as it is by then', async () => {
  await renderScreen('my_addresses', { as: 'gilda@example.com' });
  await screen.findByRole('radio', { checked: true });
  const radio = (place: number) => screen.getAllByRole('radio')[place]!;
  const chooseMain = async (place: number) => {
    await tap(radio(place));
    await told('O endereço principal foi alterado com sucesso', 'success');
  };
  await chooseMain(1);
  const [first] = (await (await signIn(sandbox, 'gilda@example.com')).ask(ADDRESSES_QUERY)).data.address_list.addresses;
  await act(async () => void cacheAccess.writeQuery(ADDRESS_QUERY, { address: first }));

  sandbox.plan({ operation: 'DeleteConsumerAddress', outcome: 'delay', ms: 1500 });
  await fireEvent.press(screen.getAllByLabelText(/^Gerenciar endereço/)[0]!);
  await pressAndGoOn('Excluir');
  await chooseMain(1);
  await told('O endereço foi excluído com sucesso', 'success');
  expect(radio(1)).toBeChecked();
});

describe('a saved change shows although the list can not be read again', () => {
  const failReading = () => sandbox.plan({ operation: 'Addresses', outcome: 'error', times: 9 });

  test('another main address', async () => {
    await openBook(home);
    await screen.findByRole('radio', { name: /Jequitibás/, checked: true });
    failReading();
    await press(/Beira-Rio ?Trabalho/);
    await told('O endereço principal foi alterado com sucesso', 'success');
    await screen.findByRole('radio', { name: /Beira-Rio/, checked: true });
    expect(currentAddress()).toMatchObject({ id: home.id, street: home.street, main: false });
  });

  test('another main address, also when an older answer tells of one in between', async () => {
    await renderScreen('my_addresses', { as: 'gilda@example.com' });
    await screen.findByRole('radio', { checked: true });
    const radio = (place: number) => screen.getAllByRole('radio')[place]!;
    sandbox.plan({ operation: 'Addresses', outcome: 'late', ms: 1500, times: 2 });
    await tap(radio(1));
    await waitFor(() => expect(sent('Addresses')).toHaveLength(2));
    await goTo('work_us');
    await goBack();
    await waitFor(() => expect(sent('Addresses')).toHaveLength(3));
    failReading();
    await tap(radio(2));
    await told('O endereço principal foi alterado com sucesso', 'success');
    await new Promise((resolve) => setTimeout(resolve, 1700));
    expect(radio(2)).toBeChecked();
  });

  test('a move of the current address to another town', async () => {
    await openBook(home);
    await press(/^Gerenciar endereço: Rua dos Jequitibás/);
    await press('Editar');
    await typeAddress('37280030', '9');
    await waitFor(() => expect(screen.getByTestId('Cidade')).toHaveDisplayValue(/MG$/));
    failReading();
    await press('Salvar o endereço');
    await waitFor(() => expect(shownRoute()?.name).toBe('my_addresses'));

    const [{ data: saved }] = sent('UpdateConsumerAddress') as [{ data: { street: string; cityName: string } }];
    expect(await screen.findByRole('radio', { name: new RegExp(`${saved.street}, 9`) })).toBeChecked();
    expect(currentAddress()).toMatchObject({
      id: home.id,
      postalCode: '37280030',
      number: '9',
      coordinates: null,
      city: { name: saved.cityName, state: { federativeUnit: 'MG' } },
    });
  });
});

test('a list that was asked for before a change brings back neither the deleted address nor the former main one', async () => {
  await openBook(home);
  await screen.findByRole('radio', { name: /Jequitibás/, checked: true });
  sandbox.plan({ operation: 'Addresses', outcome: 'late', ms: 1500 });
  await goTo('work_us');
  await goBack();
  await waitFor(() => expect(sent('Addresses')).toHaveLength(2));

  await press(/Beira-Rio ?Trabalho/);
  await told('O endereço principal foi alterado com sucesso', 'success');
  await press(/^Gerenciar endereço: Rua dos Jequitibás/);
  await press('Excluir');
  await told('O endereço foi excluído com sucesso', 'success');
  await new Promise((resolve) => setTimeout(resolve, 1700));
  expect(screen.getAllByRole('radio')).toHaveLength(1);
  expect(screen.getByRole('radio', { name: /Beira-Rio/ })).toBeChecked();
});

test('a guest is sent to the login, and out on coming back without one', async () => {
  await renderScreen('my_addresses');
  await waitFor(() => expect(shownRoute()?.name).toBe('auth'));
  await goBack();
  await waitFor(() => expect(shownRoute()?.name).toBe('more'));
  expect(sent('Addresses')).toEqual([]);
});
