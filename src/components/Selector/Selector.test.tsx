/*
 * Tests which element a selector shows and which presses it reports. Options are found by their
 * translated titles, such as `Clube` for `component.menu.club`.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Selector } from './Selector';

const options = [
  { title: 'component.menu.club', element: <Text>ofertas do clube</Text> },
  { title: 'component.menu.ecommerce', element: <Text>ofertas da loja</Text> },
];
const press = (name: string) => fireEvent.press(screen.getByRole('radio', { name }));

test('shows the selected option’s element and reports every press, while loading only on that option', async () => {
  const onChange = jest.fn();
  const { rerender } = await render(<Selector options={options} onChange={onChange} initialIndex={1} />);
  expect(screen.getByText('ofertas da loja')).toBeOnTheScreen();
  // This option is selected already, yet the press is reported, so the calls start with 1.
  await press('Loja online');
  await press('Clube');
  expect(onChange.mock.calls).toEqual([[1], [0]]);
  expect(screen.getByText('ofertas do clube')).toBeOnTheScreen();
  expect(screen.queryByText('ofertas da loja')).toBeNull();

  // `Clube` is still selected from the last press. While loading, the other option's press
  // therefore leaves the count at 2, and its own raises it to 3.
  await rerender(<Selector options={options} onChange={onChange} loading />);
  await press('Loja online');
  expect(onChange).toHaveBeenCalledTimes(2);
  await press('Clube');
  expect(onChange).toHaveBeenCalledTimes(3);
});
