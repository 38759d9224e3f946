import { NavigationContext } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { BackButton } from './BackButton';

test('goes one screen back, or does what it is told instead', async () => {
  const goBack = jest.fn();
  const onPress = jest.fn();
  const inScreen = (button: React.ReactNode) => (
    <NavigationContext value={{ goBack } as never}>{button}</NavigationContext>
  );

  await render(inScreen(<BackButton />));
  await fireEvent.press(screen.getByRole('button', { name: 'Voltar' }));
  expect(goBack).toHaveBeenCalledTimes(1);

  await screen.rerender(inScreen(<BackButton onPress={onPress} />));
  await fireEvent.press(screen.getByTestId('backButton'));
  expect([goBack.mock.calls.length, onPress.mock.calls.length]).toEqual([1, 1]);
});
