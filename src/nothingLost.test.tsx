import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { useEffect } from 'react';
import { CART_QUERY, SHOPPING_LIST_DETAILS_QUERY, useProductsListQuery } from '@/api';
import { Product } from '@/components/catalogue/Product/Product';
import { useCart, type Cart, type CartContextValue } from '@/state/cart/CartContext';
import { heldLines } from '@/state/cart/lines';
import { goBack, goTo, renderPiece, sandbox } from '@/testing/app';
import { dice, pause, startStorm, type Dice } from '@/testing/storm';
import { signIn } from '../sandbox/ask';

/* A shopper taps at random through a storm. For a long round: ACTIONS=1000 SEED=7 npx jest nothingLost */
const actions = Number(process.env.ACTIONS ?? 60);
const seed = Number(process.env.SEED ?? 1);
const A_VISIT = 20;

const as = 'ana@example.com';
const storeId = '9101';
const [onlineList, clubList] = ['list-1001-1', 'club-list-1001-2'];

const ask = async (...question: Parameters<Awaited<ReturnType<typeof signIn>>['ask']>) =>
  (await (await signIn(sandbox, as)).ask(...question)).data;

let cart: CartContextValue;
const keep = (value: CartContextValue) => void (cart = value);

/** The sandbox's first products are one of each kind: weighed, wholesale, club price, variants, limits. */
function Shelf() {
  const value = useCart();
  useEffect(() => keep(value));
  const { data } = useProductsListQuery({ variables: { storeId, page: 1, pageSize: 400 } });
  const products = data?.ecommerceProducts?.products.filter(({ id }) => Number(id) <= 5014);
  return products?.map((product) => <Product key={product.id} product={product} />);
}

interface Place {
  open: () => Promise<unknown>;
  act: (dice: Dice) => Promise<unknown>;
  /** What a shopper does who was told of a failed save. */
  saveOnceMore?: () => Promise<unknown>;
  compare: () => Promise<void>;
}

const cards = () => screen.getAllByTestId(/^productCard\d/);
const facts = ({ quantityOfItems, cartTotalValue, couponDiscountValue, subTotal, coupon, ...rest }: Cart) => ({
  ...{ quantityOfItems, cartTotalValue, subTotal, coupon: coupon || '', discount: couponDiscountValue || 0 },
  lines: Object.fromEntries(
    heldLines(rest).map(({ product, quantity, price, acceptSimilar, remarks }) => [
      product.id,
      { quantity, price, acceptSimilar, remarks: remarks || '' },
    ]),
  ),
});

const shelf: Place = {
  open: () => screen.findAllByTestId(/^productCard\d/),
  async act({ pick, below, chance }) {
    const lines = heldLines(cart.cartData);
    if (!lines.length || chance(0.7)) {
      const card = within(pick(cards()));
      for (let taps = chance(0.4) ? 2 + below(4) : 1; taps > 0; taps--) {
        const minus = chance(0.35) && card.queryByTestId('Diminuir quantidade');
        await fireEvent.press(minus || card.getByTestId('Aumentar quantidade'));
      }
      return;
    }
    const cartItemId = pick(lines).id;
    const change = pick([
      () => cart.removeCartItem({ cartItemId }),
      () => cart.onToggleSimilar({ cartItemId }),
      () => cart.onSetItemRemarks({ cartItemId, remarks: `Nota ${below(100)}` }),
      () => cart.onCartCouponChanged(pick(['DEZ', 'VALE5', undefined])).catch(() => {}),
      () => chance(0.3) && cart.emptyCart(),
    ]);
    await act(async () => void change());
  },
  async compare() {
    const onServer = facts((await ask(CART_QUERY, { storeId })).cart);
    expect(facts(cart.cartData!)).toEqual(onServer);
    for (const card of cards()) {
      const shown = within(card).queryByTestId('Quantidade no carrinho')?.props.accessibilityLabel.split(': ')[1];
      expect(shown).toBe(onServer.lines[card.props.testID.replace('productCard', '')]?.quantity.toString());
    }
  },
};

const rows = () => screen.queryAllByTestId(/^select-\d/);
const expectRows = (entries: { name: string; checked: boolean }[]) =>
  expect(rows().map(({ props }) => [props.accessibilityLabel, props.accessibilityState.checked])).toEqual(
    // As many as a list draws before it's scrolled.
    entries.slice(0, Math.max(rows().length, 9)).map(({ name, checked }) => [expect.stringContaining(name), checked]),
  );
async function tickSome({ pick, below, chance }: Dice) {
  for (let taps = chance(0.4) ? 2 + below(3) : 1; taps > 0; taps--) await fireEvent.press(pick(rows()));
}
const tickFirst = () => fireEvent.press(rows()[0]!);

const online: Place = {
  async open() {
    const { ecommerceProducts } = await ask(
      `{ ecommerceProducts(storeId: "${storeId}", page: 1, pageSize: 25) { products { modelId } } }`,
    );
    const modelIds = JSON.stringify(ecommerceProducts.products.map(({ modelId }: { modelId: string }) => modelId));
    await ask(
      `mutation { syncItemToShoppingLists(modelIds: ${modelIds}, shoppingListIds: ["${onlineList}"]) { success } }`,
    );
    await goTo('shopping_list_details', { id: onlineList, list_name: 'Compra do mês' });
    await screen.findByTestId('select-0');
  },
  async act(dice) {
    if (rows().length < 3 || dice.chance(0.6)) return tickSome(dice);
    await fireEvent.press(dice.pick(screen.getAllByLabelText(/^Mais opções/)));
    await fireEvent.press(await screen.findByText(dice.pick(['Excluir', 'Adicionar ao carrinho'])));
  },
  saveOnceMore: tickFirst,
  async compare() {
    const variables = { shoppingListItemsId: onlineList, storeId, page: 1, pageSize: 100 };
    const { items } = (await ask(SHOPPING_LIST_DETAILS_QUERY, variables)).shoppingListItems;
    expectRows(items.flatMap(({ product, checked }: any) => (product ? { name: product.name, checked } : [])));
    expect(facts(cart.cartData!)).toEqual(facts((await ask(CART_QUERY, { storeId })).cart));
  },
};

const club: Place = {
  async open() {
    await goTo('club_shopping_list_details', { id: clubList });
    await screen.findByTestId('select-0');
  },
  async act(dice) {
    if (dice.chance(0.5)) return tickSome(dice);
    if (rows().length > 2 + dice.below(7)) return fireEvent.press(dice.pick(screen.getAllByLabelText(/^Remover /)));
    await fireEvent.press(screen.getByText('Adicionar item'));
    const field = await screen.findByTestId('inputShoppingListItemName');
    await fireEvent.changeText(field, `item ${dice.below(1000)}`);
    await fireEvent(field, 'blur');
  },
  saveOnceMore: tickFirst,
  compare: async () =>
    expectRows(
      (await ask(`{ clubShoppingList(id: "${clubList}") { items { name checked } } }`)).clubShoppingList.items,
    ),
};

test(
  `after ${actions} random actions of seed ${seed} on a bad network, cart and lists are as the server has them`,
  async () => {
    const shopper = dice(seed);
    const storm = startStorm(dice(seed + 1));
    await renderPiece(<Shelf />, { as, local: { deliveryType: 'PICK_UP' } });

    for (let visit = 0; visit * A_VISIT < actions; visit++) {
      const place = [shelf, online, club, shelf][visit % 4]!;
      await place.open();
      for (let action = 0; action < A_VISIT; action++) {
        await storm.blow();
        await place.act(shopper);
        await pause(shopper.pick([0, 0, 100, 450]));
      }
      await storm.settle();
      if (place.saveOnceMore) await place.saveOnceMore().then(storm.settle);
      await place.compare();
      if (place !== shelf) await goBack();
    }
    if (process.env.ACTIONS) console.info(storm.counts);
  },
  60_000 + actions * 2000,
);
