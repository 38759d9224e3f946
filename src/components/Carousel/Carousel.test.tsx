/*
 * Covers slide widths and margins, the featured slide, and scrolling to `currentIndex`. No real
 * layout happens here, so the tests fire the `layout` and `contentSizeChange` events themselves
 * and step through the retries with fake timers. A spy on `scrollToIndex` records the indexes
 * asked for, whether or not the list could scroll there.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { FlatList, StyleSheet, Text } from 'react-native';
import { Carousel } from './Carousel';

const names = ['Arroz', 'Feijão', 'Café', 'Leite'];
const props = {
  data: names,
  keyExtractor: (name: string) => name,
  renderItem: (name: string) => <Text>{name}</Text>,
};
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * The parent of the text is the container that carries the slide's width and margin.
 */
const slideStyle = (name: string) => StyleSheet.flatten(screen.getByText(name).parent!.props.style);

test('slides share the measured width; the first has no margin, the last may have a width of its own', async () => {
  const { rerender } = await render(
    <Carousel {...props} slidesPerView={1.2} lastItemWidth={180} data={names.slice(0, 2)} />,
  );
  await fireEvent(screen.root!, 'layout', { nativeEvent: { layout: { width: 360 } } });
  // 360 / 1.2 = 300. The second slide is also the last, so its `lastItemWidth` of 180 wins over
  // that.
  expect(slideStyle('Arroz')).toMatchObject({ width: 300 });
  expect(slideStyle('Arroz').marginLeft).toBeUndefined();
  expect(slideStyle('Feijão')).toMatchObject({ width: 180, marginLeft: 8 });

  const featured = { renderFeaturedItem: () => <Text>Combo</Text> };
  await rerender(<Carousel {...props} {...featured} featuredItem={{ id: '' }} />);
  expect(screen.queryByText('Combo')).toBeNull();
  await rerender(<Carousel {...props} {...featured} featuredItem={{ id: '7' }} />);
  expect(screen.getAllByText(/./).map(({ props }) => props.children)).toEqual(['Combo', ...names]);
  // The featured slide takes index 0, which moves 'Arroz' to index 1 and gives it a margin.
  expect(slideStyle('Arroz')).toMatchObject({ marginLeft: 8 });
});

describe('the slide to scroll to', () => {
  // The spy still calls the real method, so a scroll to an unmeasured slide fails as it would in
  // the app and starts a retry.
  const scrollTo = jest.spyOn(FlatList.prototype, 'scrollToIndex');
  const requested = () => scrollTo.mock.calls.map(([{ index }]) => index);
  beforeEach(() => scrollTo.mockClear());

  // Four slides have the indexes 0 to 3, and the row already starts at 0, so none of these calls
  // for a scroll.
  test.each([0, -1, 4, 99])('is ignored when it is %i', async (currentIndex) => {
    await render(<Carousel {...props} currentIndex={currentIndex} />);
    expect(requested()).toEqual([]);
  });

  test('is scrolled to again until it has rendered or the carousel unmounts', async () => {
    const timeouts = jest.spyOn(globalThis, 'setTimeout');
    jest.spyOn(globalThis, 'clearTimeout');
    const { unmount } = await render(<Carousel {...props} currentIndex={3} />);
    expect(requested()).toEqual([3]);
    // The first scroll failed because nothing is measured, which set a timer of 500 ms. When it
    // fires, `attempt` changes and the effect scrolls again.
    await act(() => jest.advanceTimersByTime(500));
    expect(requested()).toEqual([3, 3]);
    // The second scroll failed too and left a new timer. It's found by its delay, as other code
    // may set timers as well.
    const retry = timeouts.mock.results[timeouts.mock.calls.findLastIndex(([, ms]) => ms === 500)]!.value;
    await unmount();
    expect(clearTimeout).toHaveBeenCalledWith(retry);
  });

  test('is scrolled to as soon as it is measured, but not again when the row grows later', async () => {
    await render(<Carousel {...props} currentIndex={3} />);
    const list = screen.container.queryAll(({ type }) => type === 'RCTScrollView')[0]!;
    // Two levels above the text: first the slide's container, then the list's own cell, which
    // handles the `layout` event.
    const cell = screen.getByText('Leite').parent!.parent!;
    const grow = async (width: number) => {
      // This event comes while a retry is pending, so it cuts the wait to 0 ms. The cell is
      // measured before that timer fires, and the second scroll succeeds.
      await fireEvent(list, 'contentSizeChange', width, 44);
      await fireEvent(cell, 'layout', { nativeEvent: { layout: { x: 300, y: 0, width: 90, height: 44 } } });
      await act(() => jest.advanceTimersByTime(1));
    };
    await grow(390);
    expect(requested()).toEqual([3, 3]);
    // The effect's cleanup has emptied `retry.current` and the last scroll didn't fail, so a wider
    // row finds no retry to bring forward.
    await grow(500);
    await act(() => jest.advanceTimersByTime(1000));
    expect(requested()).toEqual([3, 3]);
  });

  test('is followed by as many slides as the first one', async () => {
    const data = Array.from({ length: 40 }, (_, index) => String(index));
    const lastSlide = () => screen.getAllByText(/./).at(-1);
    await render(<Carousel {...props} data={data} />);
    // Without `slidesPerView` the first render covers `currentIndex` + 10 slides: up to '9' here,
    // and up to '29' when the index is 20.
    expect(lastSlide()).toHaveTextContent('9');
    await render(<Carousel {...props} data={data} currentIndex={20} />);
    expect(lastSlide()).toHaveTextContent('29');
  });

  test('waits for its data', async () => {
    const { rerender } = await render(<Carousel {...props} data={[]} currentIndex={2} />);
    expect(requested()).toEqual([]);
    // Index 2 is out of range while the list is empty. With four slides `canScroll` becomes true,
    // which runs the effect again.
    await rerender(<Carousel {...props} currentIndex={2} />);
    expect(requested()).toEqual([2]);
  });
});
