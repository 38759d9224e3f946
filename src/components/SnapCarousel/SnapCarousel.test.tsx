import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';
import { SnapCarousel } from './SnapCarousel';

const carousel = (count: number, configs?: object) => (
  <SnapCarousel
    data={Array.from({ length: count }, (_, index) => `Oferta ${index}`)}
    keyExtractor={(name) => name}
    renderItem={(name) => <Text>{name}</Text>}
    configs={configs}
  />
);

test.each([
  [1, {}, 730],
  [1, { hasMultipleBanners: true }, 637.5],
  [2, {}, 637.5],
])('%i slides with %j are %f wide in a window of 750', async (count, configs, width) => {
  await render(carousel(count, configs));
  const slide = screen.getAllByText('Oferta 0', { includeHiddenElements: true })[0]!.parent!.parent!;
  expect(StyleSheet.flatten(slide.props.style)).toMatchObject({ width });
});

test('the slides near the middle are told so, and another set starts with its first', async () => {
  const slides = (count: number) => (
    <SnapCarousel
      data={Array.from({ length: count }, (_, index) => String(index))}
      keyExtractor={(name) => name}
      renderItem={(name, isNear) => isNear && <Text>{name}</Text>}
    />
  );
  const near = () => screen.getAllByText(/\d/, { includeHiddenElements: true }).map(({ props }) => props.children);
  const { rerender } = await render(slides(8));
  expect(near()).toEqual(['0', '1', '7']);

  const nativeEvent = { contentOffset: { x: 499 * 637.5 }, layoutMeasurement: { width: 750 } };
  await fireEvent.scroll(screen.container.queryAll(({ type }) => type === 'RCTScrollView')[0]!, { nativeEvent });
  expect(near()).toEqual(['2', '3', '4']);

  await rerender(slides(6));
  expect(near()).toEqual(['0', '1', '5']);
});
