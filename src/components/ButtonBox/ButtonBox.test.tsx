/*
 * Checks how `ButtonBox` turns its colour props into a border and a background, and that it is
 * disabled without an `onPress`. The expected colours are read from the theme itself, so a new
 * palette doesn't break the tests.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { createTheme } from '@/theme/theme';
import { ButtonBox } from './ButtonBox';

/**
 * The style may be a nested array, so it's flattened into one object that `toMatchObject` can
 * compare by the listed keys alone.
 */
const box = () => StyleSheet.flatten(screen.getByRole('button').props.style);
const { warning, gray, info } = createTheme().colors;

test.each([
  [{}, { borderColor: gray[300], backgroundColor: gray[50], borderWidth: 1 }],
  [{ color: 'warning' }, { borderColor: warning.color, backgroundColor: warning.backgroundColor }],
  [{ color: 'warning', borderColor: 'info.color' }, { borderColor: info.color }],
  [{ color: 'warning', showBorder: false }, { borderWidth: 0 }],
] as const)('a box with the props %j has the style %j', async (props, style) => {
  await render(<ButtonBox title="Rua A" {...props} />);
  expect(box()).toMatchObject(style);
});

test('a box without `onPress` is disabled', async () => {
  const onPress = jest.fn();
  await render(<ButtonBox title="Rua A" onPress={onPress} />);
  await fireEvent.press(screen.getByText('Rua A'));
  expect(onPress).toHaveBeenCalledTimes(1);

  await screen.rerender(<ButtonBox title="Rua A" />);
  expect(screen.getByRole('button')).toBeDisabled();
});
