/*
 * Checks the widths of the slides, their snapping on Android and which of them count as near. Jest
 * has no native layout, so the tests send the layout and scroll events themselves.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { PixelRatio, Platform, StyleSheet, Text } from 'react-native';
import { SnapCarousel } from './SnapCarousel';

const carousel = (count: number, configs?: object) => (
  <SnapCarousel
    data={Array.from({ length: count }, (_, index) => `Oferta ${index}`)}
    keyExtractor={(name) => name}
    renderItem={(name) => <Text>{name}</Text>}
    configs={configs}
  />
);

// A single slide gets 750 - 20 = 730, several get 750 × 0.85 = 637.5.
test.each([
  [1, {}, 730],
  [1, { hasMultipleBanners: true }, 637.5],
  [2, {}, 637.5],
])('%i slides with %j are %f wide in a window of 750', async (count, configs, width) => {
  await render(carousel(count, configs));
  // Two levels above the text: past the view with the aspect ratio, to the page that has the
  // width.
  const slide = screen.getAllByText('Oferta 0', { includeHiddenElements: true })[0]!.parent!.parent!;
  expect(StyleSheet.flatten(slide.props.style)).toMatchObject({ width });
});

// The width in pixels, and the pixel ratio.
test.each([
  [1080, 2.625],
  [1080, 2.75],
  [1440, 3.5],
  [720, 2],
  [1080, 3],
])('on an Android phone %i pixels wide, at a ratio of %f, a swiped slide snaps into place', async (pixels, ratio) => {
  const system = jest.replaceProperty(Platform, 'OS', 'android');
  jest.spyOn(PixelRatio, 'get').mockReturnValue(ratio);
  try {
    await render(carousel(2));
    const scroller = () => screen.container.queryAll(({ type }) => type === 'RCTScrollView')[0]!;
    // As a 32-bit float, 1080 / 2.625 is about 411.43. 85% of that makes a slide of 918 pixels.
    const width = Math.fround(pixels / ratio);
    await fireEvent(scroller().parent!, 'layout', { nativeEvent: { layout: { width } } });
    const slide = screen.getAllByText('Oferta 0', { includeHiddenElements: true })[0]!.parent!.parent!;
    // Android truncates the interval to whole pixels.
    const interval = Math.trunc(Math.fround(scroller().props.snapToInterval) * ratio);
    // Errors add up from slide to slide: an interval of 917 pixels instead of 918 would be 500
    // pixels off after 500 slides.
    expect(500 * interval).toBeCloseTo(500 * StyleSheet.flatten(slide.props.style).width * ratio, 1);
  } finally {
    // In `finally`, so that a failed expectation doesn't leave the next tests on Android.
    system.restore();
    jest.restoreAllMocks();
  }
});

test('only the slides near the middle get `isNear`, and a new set starts with its first', async () => {
  const slides = (count: number) => (
    <SnapCarousel
      data={Array.from({ length: count }, (_, index) => String(index))}
      keyExtractor={(name) => name}
      renderItem={(name, isNear) => isNear && <Text>{name}</Text>}
    />
  );
  const near = () => screen.getAllByText(/\d/, { includeHiddenElements: true }).map(({ props }) => props.children);
  const { rerender } = await render(slides(8));
  // The carousel loops, so the last slide is the left neighbour of the first.
  expect(near()).toEqual(['0', '1', '7']);

  // An offset of 499 slides. 499 = 62 × 8 + 3, so slide 3 is in the middle.
  const nativeEvent = { contentOffset: { x: 499 * 637.5 }, layoutMeasurement: { width: 750 } };
  await fireEvent.scroll(screen.container.queryAll(({ type }) => type === 'RCTScrollView')[0]!, { nativeEvent });
  expect(near()).toEqual(['2', '3', '4']);

  // Another number of slides changes the `key` of the carousel's inner component, which drops the
  // old position.
  await rerender(slides(6));
  expect(near()).toEqual(['0', '1', '5']);
});
