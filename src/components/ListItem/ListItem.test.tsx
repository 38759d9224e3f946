/*
 * Checks through one row, rendered three times, that only the enabled state passes a press on. The
 * count of 1 from the first press must therefore hold to the end.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ListItem } from './ListItem';

test('a row can be pressed unless it is loading or disabled', async () => {
  const onPress = jest.fn();
  const { rerender } = await render(<ListItem title="component.button.cancel" onPress={onPress} testID="row" />);
  await fireEvent.press(screen.getByText('Cancelar'));
  expect(onPress).toHaveBeenCalledTimes(1);

  await rerender(<ListItem raw title="component.button.cancel" onPress={onPress} disabled />);
  expect(screen.getByRole('button')).toBeDisabled();
  await fireEvent.press(screen.getByText('component.button.cancel'));
  await rerender(<ListItem title="component.button.cancel" onPress={onPress} loading />);
  expect(screen.queryByText('Cancelar')).toBeNull();
  // While loading, the title isn't there to be found, so the row is looked up by its label, the
  // translated title.
  await fireEvent.press(screen.getByRole('button', { name: 'Cancelar' }));
  expect(onPress).toHaveBeenCalledTimes(1);
});
