import { screen, waitFor } from '@testing-library/react-native';
import type { LocalAddress } from '@/client/local/LocalState';
import { goBack, press, renderScreen, sandbox, sent, shownRoute, told } from '@/testing/app';
import { currentAddress, home, pressTwice, work } from '@/testing/places';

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

test('a guest is sent to the login, and out on coming back without one', async () => {
  await renderScreen('my_addresses');
  await waitFor(() => expect(shownRoute()?.name).toBe('auth'));
  await goBack();
  await waitFor(() => expect(shownRoute()?.name).toBe('more'));
  expect(sent('Addresses')).toEqual([]);
});
