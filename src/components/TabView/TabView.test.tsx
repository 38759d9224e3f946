/*
 * Tests how tab presses, swipes and a changed initialIndex decide which tab is selected, and which
 * children are accepted. Swipes are imitated by scroll events on the pager's native scroll view,
 * and fake timers replace the real wait until the pages rest.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { TabView } from './TabView';

const { Root, Tab } = TabView;
const tabs = ['active', 'back', 'yes'].map((name) => (
  <Tab key={name} title={`component.button.${name}`}>
    <Text>{name}</Text>
  </Tab>
));
/**
 * Throws unless exactly one tab is selected, so each use checks that too.
 */
const current = () => screen.getByRole('tab', { selected: true });

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Takes a page, which may be a fraction, and turns it into an offset: 0.5 at a width of 750 is
 * 375.
 */
const scroll = (page: number, width = 750) =>
  fireEvent.scroll(screen.container.queryAll(({ type }) => type === 'RCTScrollView')[0]!, {
    nativeEvent: { contentOffset: { x: page * width }, layoutMeasurement: { width } },
  });
const waitForRest = () => act(() => jest.advanceTimersByTime(100));

test('a swiped page is selected once it rests; those passed on the way to a pressed tab aren’t', async () => {
  await render(<Root>{tabs}</Root>);
  // Halfway between two pages nothing new is selected, even after the wait.
  await scroll(0.5);
  await waitForRest();
  expect(current()).toHaveTextContent('Ativar');
  await scroll(1);
  await waitForRest();
  expect(current()).toHaveTextContent('Voltar');

  // When a phone is rotated, the pages move before they get their new width.
  await scroll(0, 390);
  await waitForRest();
  expect(current()).toHaveTextContent('Voltar');

  // Back to the first page, so that the way to the third leads past the second.
  await scroll(0);
  await waitForRest();
  await fireEvent.press(screen.getByRole('tab', { name: 'Sim' }));
  for (const position of [0.5, 1, 1.5]) {
    await scroll(position);
    expect(current()).toHaveTextContent('Sim');
  }
  await scroll(2);
  await waitForRest();
  expect(current()).toHaveTextContent('Sim');
});

test('a new `initialIndex` selects its tab', async () => {
  const { rerender } = await render(<Root initialIndex={2}>{tabs}</Root>);
  expect(current()).toHaveTextContent('Sim');
  await rerender(<Root initialIndex={0}>{tabs}</Root>);
  expect(current()).toHaveTextContent('Ativar');
});

test('a tab left out by a condition is skipped, any other child throws', async () => {
  await render(
    <Root>
      {tabs[0]}
      {null}
      {false}
      {tabs[1]}
    </Root>,
  );
  expect(screen.getAllByRole('tab')).toHaveLength(2);

  // React logs errors thrown while rendering, which would clutter the output of a test that
  // expects one.
  jest.spyOn(console, 'error').mockImplementation();
  const otherChild = render(
    <Root>
      {tabs[0]}
      <Text>page</Text>
    </Root>,
  );
  await expect(otherChild).rejects.toThrow('TabView.Root only accepts TabView.Tab as its children');
  jest.restoreAllMocks();
});
