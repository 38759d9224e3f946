/*
 * Checks what List renders for several mixes of props, and when it asks for the next page. The
 * tests share the required props and read the screen through `shownTexts`, which gives the texts
 * in the order they are rendered. Nothing is really laid out here, so the paging test sends the
 * sizes itself.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { List } from './List';

// FlatList batches its rendering with timers, so the paging test has to move the time on by hand.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const text = (content: string) => <Text>{content}</Text>;
const requiredProps = { placeholder: text('carregando'), empty: text('nada'), keyExtractor: (item: string) => item };
const shownTexts = () => screen.getAllByText(/./).map(({ props }) => props.children);

test.each([
  [{ loading: true, items: ['leite'], header: text('Pedidos') }, ['carregando']],
  [{ items: ['leite', 'café'], header: text('Pedidos'), failure: text('falhou') }, ['Pedidos', 'leite', 'café']],
  [{ items: [] }, ['nada']],
  [{ items: [], failure: text('falhou') }, ['falhou']],
])('shows the placeholder, the rows, `empty` or `failure`, whichever applies (case %#)', async (props, expected) => {
  await render(<List renderItem={text} {...requiredProps} {...props} />);
  expect(shownTexts()).toEqual(expected);
});

test('sections render between their headers and footers, and only the sticky headers stick', async () => {
  // Two sections share `data`. Their rows still get different keys, because the section's key
  // comes first, as in `main/leite` and `related/leite`.
  const list = (data: string[]) => (
    <List
      renderItem={(item, index) => text(`${index} ${item}`)}
      {...requiredProps}
      testID="list"
      header={text('Favoritos')}
      sections={[
        { key: 'search', header: text('Buscar'), sticky: true, data: [] },
        { key: 'main', header: text('2024'), data, footer: text('Ver mais') },
        { key: 'related', header: text('2023'), sticky: true, data },
      ]}
    />
  );
  const { rerender } = await render(list(['leite']));
  expect(shownTexts()).toEqual(['Favoritos', 'Buscar', '2024', '0 leite', 'Ver mais', '2023', '0 leite']);
  // The list's own header counts as 0, so Buscar is 1 and 2024 is 2. The row and the footer below
  // it take 3 and 4, which puts 2023 at 5.
  expect(screen.getByTestId('list').props.stickyHeaderIndices).toEqual([1, 5]);
  await rerender(list([]));
  // `empty` comes once, after the last section, because List renders it in the list's footer.
  expect(shownTexts()).toEqual(['Favoritos', 'Buscar', '2024', 'Ver mais', '2023', 'nada']);
});

test('a new page only renders its own rows', async () => {
  const renderItem = jest.fn(text);
  const { rerender } = await render(<List renderItem={renderItem} {...requiredProps} items={['leite', 'café']} />);
  renderItem.mockClear();
  await rerender(<List renderItem={renderItem} {...requiredProps} items={['leite', 'café', 'pão']} loadingMore />);
  // The first two rows keep their items and `renderItem` is the same function, so only the third
  // row calls it.
  expect(renderItem.mock.calls).toEqual([['pão', 2]]);
});

test('the end of the list requests the next page once', async () => {
  const onGetMore = jest.fn();
  const list = (props: object) => (
    <List renderItem={text} {...requiredProps} items={['leite']} onGetMore={onGetMore} testID="list" {...props} />
  );
  const { rerender } = await render(list({}));
  const setContentHeight = async (height: number) => {
    await fireEvent(screen.getByTestId('list'), 'layout', { nativeEvent: { layout: { width: 390, height: 800 } } });
    await fireEvent(screen.getByTestId('list'), 'contentSizeChange', 390, height);
  };
  // The end is 840 - 800 = 40 away, within the threshold of half the visible height, 400.
  await setContentHeight(840);
  expect(onGetMore).toHaveBeenCalledTimes(1);
  await rerender(list({ loadingMore: true }));
  // List itself doesn't check `loadingMore` before it asks. FlatList stays quiet because the
  // content is still 840 high.
  await setContentHeight(840);
  expect(onGetMore).toHaveBeenCalledTimes(1);

  await rerender(list({ items: ['leite', 'café'] }));
  await act(() => jest.advanceTimersByTime(100));
  await setContentHeight(1000);
  expect(onGetMore).toHaveBeenCalledTimes(2);

  // Browsers report no height while the list is hidden, as without a connection.
  await setContentHeight(3000);
  // At 3000 the end was 2200 away, so nothing was requested. The drop to 0 must not pass for
  // reaching the end.
  await setContentHeight(0);
  expect(onGetMore).toHaveBeenCalledTimes(2);
});
