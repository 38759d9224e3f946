/*
 * Renders one set of rows in different states and checks the texts, the row's button and what
 * remains when the sums are replaced. The set mixes a plain amount, a hidden row, a deduction with
 * an action and a value that is already text.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from '@/components/Text/Text';
import { Totalizer } from './Totalizer';

const explain = jest.fn();
/**
 * Without the hidden row, 12.50 - 3.00 gives the 9.50 that the tests pass as the total.
 */
const totals = [
  { label: 'Itens', value: 12.5 },
  { label: 'Taxa', value: 1, hide: true },
  { label: 'Cupom', value: 3, showMinusSign: true, action: explain },
  { label: 'Entrega', value: 'Grátis' },
];
const nextButton = <Text raw>Avançar</Text>;
const blockedMessage = /^Não é permitido efetuar compras/;

test('lists the rows that are not hidden, and numbers their buttons accordingly', async () => {
  await render(<Totalizer totalizerInfo={{ totals, total: 9.5, warningText: 'Mínimo de R$ 20,00' }} />);
  for (const text of ['R$ 12,50', '- R$ 3,00', 'Grátis', 'Subtotal', 'R$ 9,50', 'Mínimo de R$ 20,00']) {
    expect(screen.getByText(text)).toBeOnTheScreen();
  }
  expect(screen.queryByText('Taxa')).toBeNull();
  // "Cupom" is third in `totals` but second among the visible rows, hence 1 and not 2.
  await fireEvent.press(screen.getByTestId('action-1'));
  expect(explain).toHaveBeenCalledTimes(1);

  await screen.rerender(<Totalizer showTotal totalizerInfo={{ totals, total: 9.5 }} />);
  expect(screen.getByText('Total')).toBeOnTheScreen();
  // A total of 0 removes the whole line, label included.
  await screen.rerender(<Totalizer showTotal totalizerInfo={{ totals, total: 0 }} />);
  expect(screen.queryByText('Total')).toBeNull();
});

// The second case sets both flags, to show that blocking wins over loading.
test.each([
  ['loading', { isLoading: true }, false],
  ['blocked', { blockAdvance: true, isLoading: true }, true],
])('while %s it shows no sums, but its button', async (_, state, isBlocked) => {
  await render(<Totalizer totalizerInfo={{ totals, total: 9.5 }} NestedButton={nextButton} {...state} />);
  expect(screen.queryByText('Itens')).toBeNull();
  expect(screen.queryByText(blockedMessage) !== null).toBe(isBlocked);
  expect(screen.getByText('Avançar')).toBeOnTheScreen();
});
