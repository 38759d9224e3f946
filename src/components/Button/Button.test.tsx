/*
 * Checks the button's presses, its loading state and its styles. The labels are translation keys,
 * so the queries look for the translated "Cancelar", and the expected client colours come from the
 * theme itself.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { createTheme } from '@/theme/theme';
import { Button, type ButtonProps } from './Button';

const { client } = createTheme().colors;

test('a press runs the action unless the button is loading or disabled', async () => {
  const onPress = jest.fn();
  const { rerender } = await render(<Button onPress={onPress}>component.button.cancel</Button>);
  await fireEvent.press(screen.getByText('Cancelar'));
  expect(onPress).toHaveBeenCalledTimes(1);

  // The same mock goes on counting, so the total must still be 1 after a press in either state.
  for (const state of [{ loading: true }, { disabled: true }]) {
    await rerender(
      <Button onPress={onPress} {...state}>
        component.button.cancel
      </Button>,
    );
    // Found by role and name, because the text of a loading button is hidden from ordinary
    // queries.
    await fireEvent.press(screen.getByRole('button', { name: 'Cancelar' }));
  }
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('a loading button shows a spinner and keeps its name and size', async () => {
  await render(
    <Button loading color="white">
      component.button.cancel
    </Button>,
  );
  expect(screen.getByRole('button', { name: 'Cancelar' })).toBeBusy();
  // Queries skip hidden elements by default. Null here and a match below show that the label is
  // invisible but still takes up its space.
  expect(screen.queryByText('Cancelar')).toBeNull();
  expect(screen.getByText('Cancelar', { includeHiddenElements: true })).toBeOnTheScreen();
});

// Each row holds the props, then the expected styles of the box and of the label. Just the listed
// properties are compared, so an empty object demands nothing. In the disabled row, `bgColor` is
// there to show that the disabled fill wins.
test.each<[Partial<ButtonProps>, object, object]>([
  [
    {},
    { ...fill(client.secondary.backgroundColor), minHeight: 40 },
    { color: client.secondary.color, fontWeight: '600' },
  ],
  [{ variant: 'primary', size: 'lg' }, { ...fill(client.primary.backgroundColor), minHeight: 48 }, { fontSize: 18 }],
  [
    { variant: 'cancel' },
    { ...fill('#fff'), borderWidth: 1, borderColor: '#707070' },
    { color: '#969696', fontWeight: '500' },
  ],
  [{ disabled: true, bgColor: 'white' }, fill('#d3d3d3'), { color: client.secondary.color, fontWeight: '500' }],
  [
    { outline: true, bgColor: 'gray.600', color: 'gray.600', fontWeight: '400' },
    { ...fill('transparent'), borderWidth: 1, borderColor: '#686868' },
    { color: '#686868', fontWeight: '400' },
  ],
  [{ variant: 'default' }, {}, { color: '#2C2C2C' }],
])('the style of %j', async (props, box, label) => {
  await render(
    <Button {...(props as object)} mt="t2">
      component.button.cancel
    </Button>,
  );
  const style = StyleSheet.flatten(screen.getByRole('button').props.style);
  // The margin comes from `mt="t2"` and shows that layout props reach the outer element.
  expect(style).toMatchObject({ ...box, marginTop: 8 });
  expect(StyleSheet.flatten(screen.getByText('Cancelar').props.style)).toMatchObject(label);
});

function fill(backgroundColor: string | undefined) {
  return { backgroundColor };
}
