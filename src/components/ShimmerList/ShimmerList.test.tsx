import { render, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';
import { ShimmerList } from './ShimmerList';

const boxes = () =>
  screen.container
    .queryAll(({ props }) => props['aria-hidden'] === true)
    .map(({ props }) => StyleSheet.flatten(props.style).width);

test.each([
  [{}, [60, 200, 200, 60, 200, 200, 60, 200, 200]],
  [{ itemCount: 1, showAvatar: false }, [200, 200]],
  [{ itemCount: 1, showSubtitle: false }, [60, 200]],
  [{ itemCount: 0 }, []],
  [{ visible: true }, []],
])('%j shows placeholders %j wide', async (props, widths) => {
  await render(
    <ShimmerList {...props}>
      <Text>Leite</Text>
    </ShimmerList>,
  );
  expect(boxes()).toEqual(widths);
  expect(screen.queryAllByText('Leite')).toHaveLength('visible' in props ? 1 : 0);
});
