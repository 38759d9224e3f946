/*
 * Follows one `Collapse` through closing, reopening midway and closing again, with fake timers to
 * stop inside the animation.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Collapse } from './Collapse';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const press = () => fireEvent.press(screen.getByTestId('header'));
const advanceTime = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const content = () => screen.queryByText('Arroz branco');

test('closing hides the content when the animation ends, unless it was reopened meanwhile', async () => {
  await render(
    <Collapse title="Ver mais" closeTitle="Ver menos" isInitialOpen testID="header">
      <Text>Arroz branco</Text>
    </Collapse>,
  );
  expect(screen.getByTestId('header')).toBeExpanded();
  await press();
  expect(screen.getByTestId('header')).toHaveTextContent(/^Ver mais/);
  // Halfway through the 400 ms height animation, so the content must still be displayed.
  await advanceTime(200);
  expect(content()).toBeVisible();

  // Reopening interrupts the closing animation, whose end callback then gets `finished` as false
  // and must not hide the content.
  await press();
  await advanceTime(1000);
  expect(screen.getByTestId('header')).toHaveTextContent(/^Ver menos/);
  expect(content()).toBeVisible();

  await press();
  await advanceTime(1000);
  // The content is still mounted, but with `display: 'none'`, and queries leave hidden elements
  // out.
  expect(content()).toBeNull();
});
