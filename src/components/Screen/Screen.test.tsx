/*
 * Tests the screen through what it shows and through events fired by hand. Nothing is really laid
 * out here, so the helpers supply the connection state and the scroll measurements from which the
 * screen works out the end of its content and the position of `Intersect`.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { TextInput } from 'react-native';
import { Text } from '@/components/Text/Text';
import { ConnectionContext } from '@/state/connection/ConnectionContext';
import { Emitter } from '@/utils/emitter';
import { Intersect } from './Intersect';
import { Screen, type ScreenProps } from './Screen';

/**
 * The test ID is merged with the given scroll props, so a test can pass its own and `scrollTo`
 * still finds the scroll view.
 */
const frame = (props: ScreenProps, isOnline = true) => (
  <ConnectionContext value={{ isOnline }}>
    <Screen {...props} ScrollViewProps={{ testID: 'scroll', ...props.ScrollViewProps }} />
  </ConnectionContext>
);
/**
 * The visible part is 500 high, so its bottom is at `y` + 500. With the default content of 2000,
 * the very end is reached at 1500.
 */
const scrollTo = (y: number, content = 2000) =>
  fireEvent(screen.getByTestId('scroll'), 'scroll', {
    nativeEvent: { contentOffset: { y }, layoutMeasurement: { height: 500 }, contentSize: { height: content } },
  });

test('offline a notice replaces the screen, which comes back with what was typed', async () => {
  function Name() {
    const [name, setName] = useState('');
    return <TextInput aria-label="Nome" value={name} onChangeText={setName} />;
  }
  const children = <Name />;
  const { rerender } = await render(frame({ children }));
  await fireEvent.changeText(screen.getByLabelText('Nome'), 'Ana');

  await rerender(frame({ children }, false));
  expect(screen.getByText('Você está sem uma conexão de internet')).toBeVisible();
  // The field is still mounted, which is why its text survives, but the query skips what is
  // hidden.
  expect(screen.queryByLabelText('Nome')).toBeNull();

  await rerender(frame({ children }));
  expect(screen.queryByText('Tentando reconectar')).toBeNull();
  expect(screen.getByLabelText('Nome')).toHaveDisplayValue('Ana');
});

test('the end of the content requests the next page once, until the content grows', async () => {
  const onEndReached = jest.fn();
  await render(frame({ onEndReached }));
  // This leaves 2000 - 1970 = 30 points, and the request needs fewer than 30. At 1471 there are 29
  // left, and at 1500 this content height has already been reported.
  await scrollTo(1470);
  expect(onEndReached).toHaveBeenCalledTimes(0);
  await scrollTo(1471);
  await scrollTo(1500);
  expect(onEndReached).toHaveBeenCalledTimes(1);
  // Again 29 points are left, but the content is now 4000 high rather than 2000, so it counts as a
  // new end.
  await scrollTo(3471, 4000);
  expect(onEndReached).toHaveBeenCalledTimes(2);
});

test('`Intersect` reports when the shopper scrolls down to its content, and back up', async () => {
  const onIntersect = jest.fn();
  const intersect = (
    <Intersect onIntersect={onIntersect}>
      <Text raw>total</Text>
    </Intersect>
  );
  await render(frame({ children: intersect }));
  // This sets the visible height to 500 before the position is known. Without it the window's
  // height would be used instead, and the first comparison could come out differently.
  await scrollTo(0);
  await fireEvent(screen.getByText('total').parent!, 'layout', { nativeEvent: { layout: { y: 900 } } });
  await scrollTo(399);
  await scrollTo(400);
  await scrollTo(100);
  // The first `false` comes from mounting. After that only changes are reported: the bottom is at
  // 899 for 399, at 900 for 400, which reaches the content, and at 600 for 100.
  expect(onIntersect.mock.calls).toEqual([[false], [true], [false]]);
});

test('a long press on an offer locks scrolling, and pulling down shows the spinner for two seconds', async () => {
  const refresh = jest.fn();
  await render(frame({ refreshControlEnable: true, onRefreshScrollView: refresh }));
  const scrollProps = () => screen.getByTestId('scroll').props;

  await act(() => Emitter.emit('longPressActivated'));
  expect(scrollProps().scrollEnabled).toBe(false);
  await act(() => Emitter.emit('longPressDeactivated'));
  expect(scrollProps().scrollEnabled).toBe(true);

  // Calling the control's handler stands in for the pull, which can't be made here.
  await act(() => scrollProps().refreshControl.props.onRefresh());
  expect(refresh).toHaveBeenCalledTimes(1);
  expect(scrollProps().refreshControl.props.refreshing).toBe(true);
  // The spinner runs on a real timer of two seconds, longer than `waitFor` waits by default.
  await waitFor(() => expect(scrollProps().refreshControl.props.refreshing).toBe(false), { timeout: 4000 });
});
