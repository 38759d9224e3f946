/*
 * Covers the texts of a line as well as the list around them: names of orders and carts,
 * collapsing, the subtotal's condition and capital letters. The tests share three plain lines and
 * count the visible ones by their product names.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from '@/components/Text/Text';
import { ItemsList } from './ItemsList';
import { textsOf } from './line';

const product = { name: 'Queijo', image: 'https://example.com/q.png', unitOfMeasurement: { abbreviation: 'kg' } };

test('an order keeps the names from the time of purchase, a cart shows those of its products', () => {
  const amounts = { quantity: 0.5, price: 10, product };
  // Expected for both kinds of line, since only names and variants differ: 10 × 0.5 gives the
  // subtotal of 5.
  const sums = { unit: 'kg', quantity: '0.5kg', price: 'R$ 10,00', subtotal: 'R$ 5,00' };
  const ordered = { ...amounts, __typename: 'OrderItem', name: 'Queijo velho', variant: 'Fatiado' } as const;
  expect(textsOf(ordered)).toEqual({ ...sums, name: 'Queijo velho', variant: 'Fatiado' });
  // A missing name in an order stays null and isn't replaced by the product's current one.
  expect(textsOf({ ...ordered, name: null }).name).toBeNull();
  // Without a __typename the line counts as one of a cart, whose variant is an object with a name.
  expect(textsOf({ ...amounts, variant: { name: 'Ralado' } })).toEqual({ ...sums, name: 'Queijo', variant: 'Ralado' });
});

const itemsList = ['Arroz', 'Feijão', 'Café'].map((name, index) => ({
  id: String(index),
  quantity: 1,
  price: 10,
  product: { name },
}));
const shownCount = () => itemsList.filter(({ product }) => screen.queryByText(product.name)).length;

test('expands from its first lines and collapses again, also with a new list', async () => {
  await render(<ItemsList itemsList={itemsList} itemsLimit={2} />);
  expect(shownCount()).toBe(2);
  await fireEvent.press(screen.getByText('Ver todos'));
  expect(shownCount()).toBe(3);
  // A copied array with the same ids stands for refreshed data. The list must stay expanded, which
  // the button "Ver menos" proves.
  await screen.rerender(<ItemsList itemsList={[...itemsList]} itemsLimit={2} />);
  await fireEvent.press(screen.getByText('Ver menos'));
  expect(shownCount()).toBe(2);

  // Three lines with a limit of three leave nothing to hide, so there's no button either.
  await screen.rerender(<ItemsList itemsList={itemsList} itemsLimit={3} />);
  expect([shownCount(), screen.queryByText(/^Ver/)]).toEqual([3, null]);
});

test('the content below the subtotal only shows if there is a subtotal', async () => {
  const list = (subTotal?: number) => (
    <ItemsList itemsList={itemsList} subTotal={subTotal}>
      <Text raw>Comprar de novo</Text>
    </ItemsList>
  );
  await render(list(30));
  expect(screen.getByText('R$ 30,00')).toBeOnTheScreen();
  // A subtotal of 0 counts as none, and its children disappear with it.
  await screen.rerender(list(0));
  expect(screen.queryByText('Comprar de novo')).toBeNull();
});

test('only the first letters of a name are changed', async () => {
  await render(<ItemsList itemsList={[{ ...itemsList[0]!, product: { name: 'leite UHT Coca-Cola' } }]} />);
  expect(screen.getByText('Leite UHT Coca-Cola')).toBeOnTheScreen();
});
