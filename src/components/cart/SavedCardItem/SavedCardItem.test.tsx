/*
 * Takes one card through three renders, valid, expired and loading, and tries both presses in
 * each. The mocks aren't cleared in between, so the expected pairs are running totals, and a press
 * without effect shows as an unchanged number.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { SavedCardItem } from './SavedCardItem';

test('an expired card can only be deleted, a loading one not even that', async () => {
  const [onPress, onDeletePress] = [jest.fn(), jest.fn()];
  const card = { id: '7', brand: 'Visa', cardNumber: '**** **** **** 1234', expirationDate: '12/2099' };
  const row = (data: typeof card, loading = false) => (
    <SavedCardItem data={data} onPress={onPress} onDeletePress={onDeletePress} loading={loading} />
  );
  // A query that may return null, because the button is absent while loading.
  const deleteButton = () => screen.queryByRole('button', { name: 'Excluir cartão: Visa •••• •••• •••• 1234' });
  const pressBoth = async () => {
    await fireEvent.press(screen.getByTestId('paymentType7'));
    if (deleteButton()) await fireEvent.press(deleteButton()!);
    return [onPress.mock.calls.length, onDeletePress.mock.calls.length];
  };

  await render(row(card));
  expect(screen.getByText('•••• •••• •••• 1234')).toBeOnTheScreen();
  expect(await pressBoth()).toEqual([1, 1]);
  // The callback gets the card as it was passed in, with asterisks rather than bullets.
  expect(onPress).toHaveBeenCalledWith(card);

  await screen.rerender(row({ ...card, expirationDate: '01/2020' }));
  expect(screen.getByText(/^Cartão expirou/)).toBeOnTheScreen();
  // The row is disabled, so only the deletions rise, from 1 to 2.
  expect(await pressBoth()).toEqual([1, 2]);

  await screen.rerender(row(card, true));
  expect(await pressBoth()).toEqual([1, 2]);
});
