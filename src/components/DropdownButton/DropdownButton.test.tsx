/*
 * Opens the menu before each test, then checks what closes it and which action runs. The options
 * record their labels in `calls`, which the tests compare.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { DropdownButton } from './DropdownButton';

const calls: string[] = [];
const option = (label: string, hideOption?: boolean) => ({ label, hideOption, onClick: () => void calls.push(label) });

beforeEach(async () => {
  // The array is shared, so a label recorded by one test would still be there in the next.
  calls.splice(0);
  await render(
    <DropdownButton
      menuOptions={[option('screen.cart.empty_cart'), option('Remover item'), option('Ocultar', true)]}
    />,
  );
  // Found by the general spoken name, because this button has neither a label nor an
  // `accessibilityLabel`.
  await fireEvent.press(screen.getByRole('button', { name: 'Mais opções' }));
});

test('an option runs its action and closes the menu; hidden ones are left out', async () => {
  expect(screen.getByRole('button', { name: 'Mais opções' })).toBeExpanded();
  expect(screen.getByText('Esvaziar carrinho')).toBeOnTheScreen();
  expect(screen.queryByText('Ocultar')).toBeNull();

  await fireEvent.press(screen.getByText('Remover item'));
  expect(calls).toEqual(['Remover item']);
  expect(screen.queryByText('Remover item')).toBeNull();
});

test('a press outside the menu only closes it', async () => {
  await fireEvent.press(screen.getByTestId('dropdownOverlay'));
  expect(calls).toEqual([]);
  expect(screen.queryByText('Remover item')).toBeNull();
});
