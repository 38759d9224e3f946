/*
 * Checks which texts, amount and coupon a programme's card gets for a given balance. `itemOf`
 * builds an item through `triggerItem`, and `texts` turns it into translated lines, so that one
 * expected array covers the title, the amount, its unit and the button together. The balances are
 * cast to the query types because they hold only the fields that the code reads.
 */
import { keyFromData, translate } from '@/translations';
import type { MenuButton } from '../ButtonIcon';
import { amountOf, buttonKeyOf, titleKeyOf, triggerItem, type Balances } from './triggerItem';

const coupon = { active: false, benefitId: 'b-1', benefitTitle: 'Feira', value: 12.5, minimumValue: 80 };
/**
 * The count and the items are set apart: `wallet(3, true)` counts 3 coupons but holds one, which
 * suffices because `triggerItem` reads just `items[0]`.
 */
const wallet = (records: number, active = false) =>
  ({ records, items: records ? [{ ...coupon, active }] : [] }) as unknown as Balances['wallet'];
const cashback = (activated_amount: number, inactivated_amount = 0) =>
  ({ activated_amount, inactivated_amount }) as Balances['cashback'];
const points = (total: number) => ({ total }) as Balances['points'];

const itemOf = (id: string, balances: Balances) => triggerItem({ id, link: id } as MenuButton, balances);

/** The card's texts from top to bottom. */
function texts(id: string, balances: Balances) {
  const item = itemOf(id, balances);
  const text = (name: string) => translate(keyFromData(`component.triggers.${id}.${name}`));
  const amount = amountOf(item);
  return [
    text(titleKeyOf(item)),
    ...(amount ? [`${amount.symbol} ${amount.figures}`.trim(), text(amount.unit)] : []),
    text(buttonKeyOf(item)),
  ];
}

// The rows sit on the boundaries. Quantity 0 selects the text `call` and 1 selects `button`; the
// unit turns plural above 1, hence 'pontos' for 1 and 'em pontos' for 1500. An empty wallet has no
// amount, which leaves two texts.
test.each([
  ['coupons_wallet', {}, ['Possui cupom de desconto?', 'Inserir']],
  ['coupons_wallet', { wallet: wallet(2) }, ['Cupom de Desconto', '2', 'cupons disponíveis', 'Ativar um cupom']],
  ['cashback', {}, ['Cashback', 'R$ 0,00', 'em cashback', 'Ofertas que geram cashback']],
  ['cashback', { cashback: cashback(0, 30) }, ['Cashback', 'R$ 30,00', 'em cashback', 'Ativar cashback']],
  ['economizer', {}, ['Economizômetro', 'R$ 0,00', 'economizados', 'Comece a economizar']],
  [
    'economizer',
    { economizer: { total_discount: 1234.567 } as Balances['economizer'] },
    ['Economizômetro', 'R$ 1.234,57', 'economizados', 'Veja suas economias'],
  ],
  ['points', {}, ['Pontos', '0', 'pontos', 'Ofertas que geram pontos']],
  ['points', { points: points(1) }, ['Pontos', '1', 'pontos', 'Trocar pontos']],
  ['points', { points: points(1500) }, ['Pontos', '1.500', 'em pontos', 'Trocar pontos']],
] as const)('%s with %j', (id, balances, shown) => expect(texts(id, balances)).toEqual(shown));

// Two inactive coupons leave `coupon` undefined, so that the card shows their count instead.
test.each([
  [wallet(0), false, undefined],
  [wallet(1), false, 'R$ 12,50 para pedidos acima de R$ 80'],
  [wallet(2), false, undefined],
  [wallet(3, true), true, 'R$ 12,50 para pedidos acima de R$ 80'],
])('the wallet shows its only coupon, or the active one', (balance, actived, description) => {
  const item = itemOf('coupons_wallet', { wallet: balance });
  expect([item.actived, item.coupon?.description]).toEqual([actived, description]);
});

// Both amounts are set to show which one wins: 12.5 is activated, so the inactivated 30 is
// ignored.
test('cashback is active with an activated amount', () =>
  expect(itemOf('cashback', { cashback: cashback(12.5, 30) })).toMatchObject({ actived: true, quantity: 12.5 }));
