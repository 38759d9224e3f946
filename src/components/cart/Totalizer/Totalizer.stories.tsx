/*
 * Shows the totalizer with the same sums in each of its states.
 */
import { Button } from '@/components/Button/Button';
import { Totalizer } from './Totalizer';

/**
 * The rows add up to the `total` below: 1234.56 + 7.90 - 123.46 = 1119. An empty `action` is
 * enough to make the row's button appear.
 */
const totals = [
  { label: 'Itens', value: 1234.56 },
  { label: 'Entrega', value: 7.9, action: () => {} },
  { label: 'Cupom DEZ', value: 123.46, showMinusSign: true },
];

export default {
  title: 'Totalizer',
  component: Totalizer,
  args: { totalizerInfo: { totals, total: 1119 }, NestedButton: <Button variant="primary">Avançar</Button> },
};

export const Basic = {};
export const Total = { args: { showTotal: true } };
export const Loading = { args: { isLoading: true } };
export const WithWarning = {
  args: { totalizerInfo: { totals, total: 1119, warningText: 'O pedido mínimo desta loja é de R$ 1.500,00.' } },
};
export const Blocked = { args: { blockAdvance: true } };
