/*
 * Checks that two quick presses on the back button close one screen, and that a given handler
 * takes the place of going back.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { goTo, renderScreen, stackedRoutes } from '@/testing/app';
import { pressTwice } from '@/testing/interactions';
import { BackButton } from './BackButton';

test.each([
  ['stores', 'Voltar'],
  ['cashback_activation', 'Fechar'],
] as const)('two quick presses close only "%s"', async (route, name) => {
  await renderScreen('cashback', { as: 'ana@example.com' });
  await goTo(route);
  await pressTwice(name);
  // If the second press counted, "cashback" would be closed too and just "more" would be left.
  expect(stackedRoutes()).toEqual(['more', 'cashback']);
});

test('`onPress` replaces going back', async () => {
  const onPress = jest.fn();
  await render(<BackButton onPress={onPress} />);
  await fireEvent.press(screen.getByRole('button', { name: 'Voltar' }));
  expect(onPress).toHaveBeenCalledTimes(1);
});
