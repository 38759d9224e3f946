import { render, screen } from '@testing-library/react-native';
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
