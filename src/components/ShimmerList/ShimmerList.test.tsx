/*
 * Checks by their widths which placeholders the list renders, and that its children show once it's
 * `visible`.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';
import { ShimmerList } from './ShimmerList';

/**
 * `Shimmer` marks its box with `aria-hidden`. A full row gives 60 for the avatar, then 200 for the
 * title and 200 for the subtitle.
 */
const placeholderWidths = () =>
  screen.container
    .queryAll(({ props }) => props['aria-hidden'] === true)
    .map(({ props }) => StyleSheet.flatten(props.style).width);

test.each([
  [{}, [60, 200, 200, 60, 200, 200, 60, 200, 200]],
  [{ itemCount: 1, showAvatar: false }, [200, 200]],
  [{ itemCount: 1, showSubtitle: false }, [60, 200]],
  [{ itemCount: 0 }, []],
  [{ visible: true }, []],
])('with the props %j it shows placeholders of the widths %j', async (props, widths) => {
  await render(
    <ShimmerList {...props}>
      <Text>Leite</Text>
    </ShimmerList>,
  );
  expect(placeholderWidths()).toEqual(widths);
  expect(screen.queryAllByText('Leite')).toHaveLength('visible' in props ? 1 : 0);
});
