import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { useEffect } from 'react';
import { ADDRESSES_QUERY, APP_SALES_QUERY, CART_QUERY, SHOPPING_LIST_DETAILS_QUERY, useProductsListQuery } from '@/api';
import { sessionEvents } from '@/client/session';
import { Product } from '@/components/catalogue/Product/Product';
import { FeaturedComboItem } from '@/components/catalogue/ProductsCarousel/FeaturedComboItem';
import { snackBarList } from '@/hooks/snackBarList';
import { useShoppingListsList } from '@/screens/lists/overview/useShoppingListsList';
import { useReorder } from '@/screens/orders/details/useReorder';
import { useCart, type Cart, type CartContextValue } from '@/state/cart/CartContext';
import { nonEmptyLines } from '@/state/cart/lines';
import { useConsumer, type ConsumerContextValue } from '@/state/consumer/ConsumerContext';
import { goBack, goTo, messages, renderInScreen, sandbox, sent, shownRoute } from '@/testing/app';
import { fetchLogin } from '@/testing/logIn';
import { tap } from '@/testing/places';
import { dice, pause, startStorm, type Dice, type Storm } from '@/testing/storm';
import { logIn } from '../sandbox/client';

/* A shopper taps at random on a bad network. For a long run: ACTIONS=1000 SEED=7 npx jest nothingLost */
const actions = Number(process.env.ACTIONS ?? 100);
const seed = Number(process.env.SEED ?? 1);
const A_VISIT = 20;

const [ana, bruno] = ['ana@example.com', 'bruno@example.com'];
/** Bruno buys fish and nothing else, and Ana never does: that shows if a press reaches the wrong shopper's cart. */
const isFish = (productId: string) => ['6033', '6034', '6035', '6036'].includes(productId);
let shopper = ana;

const storeId = '9101';
const [onlineList, clubList, order] = ['list-1001-1', 'club-list-1001-2', '5820'];

const sendAs = async (username: string, ...operation: Parameters<Awaited<ReturnType<typeof logIn>>['send']>) =>
  (await (await logIn(sandbox, username)).send(...operation)).data;
const send = (...operation: Parameters<Awaited<ReturnType<typeof logIn>>['send']>) => sendAs(shopper, ...operation);

let cart: CartContextValue;
let consumer: ConsumerContextValue;
let whole: { reorder: () => unknown; addShoppingListToCart: (id: string) => unknown };
const keep = (...values: [typeof cart, typeof consumer, typeof whole]) => void ([cart, consumer, whole] = values);

/** The sandbox's first products are one of each kind: weighed, wholesale, club price, variants, limits. */
function Shelf() {
  const { reorder } = useReorder(order, () => {});
  const { addShoppingListToCart } = useShoppingListsList(false);
  const values = [useCart(), useConsumer(), { reorder, addShoppingListToCart }] as const;
  useEffect(() => keep(...values));
  const { data } = useProductsListQuery({ variables: { storeId, page: 1, pageSize: 400 } });
  const products = data?.ecommerceProducts?.products.filter(({ id }) => Number(id) <= 5014 || isFish(id));
  return (
    <>
      {products?.map((product) => (
        <Product key={product.id} product={product} />
      ))}
      {['combo-1', 'combo-2'].map((id) => (
        <FeaturedComboItem key={id} comboId={id} combo={{ image: '' }} />
      ))}
    </>
  );
}

interface Place {
  open: () => Promise<unknown>;
  act: (dice: Dice) => Promise<unknown>;
  /** The last action of a visit, once the storm is over. */
  atLast?: () => Promise<unknown>;
  /** By query: how the shopper retries it after a failure. */
  retry?: Record<string, () => PromiseLike<unknown>>;
  compare: () => Promise<void>;
}

const [plus, minus] = ['Aumentar quantidade', 'Diminuir quantidade'] as const;
/** Also beneath the cart, which opens after a reorder: it may do so between two taps. */
const beneath = { includeHiddenElements: true };
const cards = () => screen.getAllByTestId(/^productCard\d/, beneath);
async function press(card: ReturnType<typeof cards>[number], button: string) {
  const found = within(card).queryByTestId(button, beneath);
  if (found) await fireEvent.press(found);
  return Boolean(found);
}
const backToShelf = async () => void (shownRoute()?.name === 'cart' && (await goBack()));
/** A shopper without a cart has an empty one. */
const facts = (held: Cart | null | undefined) => {
  const { quantityOfItems, cartTotalValue, couponDiscountValue, subTotal, coupon } = held ?? {};
  return {
    isKnown: held !== undefined,
    ...{ quantityOfItems: quantityOfItems || 0, cartTotalValue: cartTotalValue || 0, subTotal: subTotal || 0 },
    ...{ coupon: coupon || '', discount: couponDiscountValue || 0 },
    lines: Object.fromEntries(
      nonEmptyLines(held).map(({ product, quantity, price, acceptSimilar, remarks }) => [
        product.id,
        { quantity, price, acceptSimilar, remarks: remarks || '' },
      ]),
    ),
  };
};
const heldBy = async (username: string) =>
  facts((await sendAs(username, CART_QUERY, { storeId: consumer.favoriteStore!.ecommerceId })).cart);

const retry = { Cart: () => act(async () => void cart.refetchCart()) };

async function tapCard({ pick, below, chance }: Dice) {
  const own = cards().filter(({ props }) => isFish(props.testID.slice('productCard'.length)) === (shopper === bruno));
  const card = pick(own);
  for (let taps = chance(0.4) ? 2 + below(4) : 1; taps > 0; taps--)
    (chance(0.35) && (await press(card, minus))) || (await press(card, plus));
}

const reorder = () => act(async () => void whole.reorder());
const addList = () => act(async () => void whole.addShoppingListToCart(onlineList));
/** Only Ana has an order and a list. */
const addMany = ({ pick }: Dice) =>
  pick([() => tap(pick(screen.getAllByTestId(/^featuredComboItemAddToCartButton/, beneath))), reorder, addList])();

/** It isn't enough that app and server agree: every press must have reached the cart, even on a slow network. */
async function countRice(dice: Dice, storm: Storm) {
  await act(async () => cart.emptyCart());
  await storm.settle(1000);
  await shelf.compare();

  for (const operation of ['AddOrderItemsToCart', 'AddShoppingListToCart'])
    sandbox.plan({ operation, outcome: 'delay', ms: 1000 + dice.below(2000) });

  const addRice = () => press(screen.getByTestId('productCard5001', beneath), plus);
  // Order and list hold one each. An earlier visit may have taken it out of the list.
  await send(`mutation { syncItemToShoppingLists(modelId: "m5001", shoppingListIds: ["${onlineList}"]) { success } }`);
  const [first, then] = [
    [addRice, reorder, addList],
    [addRice, addRice, retry.Cart, retry.Cart],
  ];
  while (first.length || then.length) {
    await (first.shift() ?? then.splice(dice.below(then.length), 1)[0]!)();
    await pause(dice.pick([0, 100, 450]));
  }
  await storm.settle(1000);
  await shelf.compare();
  expect((await heldBy(ana)).lines['5001']?.quantity).toBe(5);
}

const shelf: Place = {
  retry,
  open: () => screen.findAllByTestId(/^productCard\d/),
  async act(dice) {
    const { pick, below, chance } = dice;
    await backToShelf();
    if (shopper === ana && chance(0.15)) return addMany(dice);
    if (chance(0.05)) return act(async () => consumer.handleChangeFavoriteStore({ id: pick(['101', '102']) }));
    const lines = nonEmptyLines(cart.cartData);
    if (!lines.length || chance(0.7)) return tapCard(dice);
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
  async atLast() {
    if (shopper !== ana) return;
    // The response is lost, and the back end carries it out all the same, when nobody expects it any more.
    sandbox.plan({ operation: 'AddShoppingListToCart', outcome: 'linger', ms: 3000 });
    await addList();
  },
  async compare() {
    await backToShelf();
    const onServer = await heldBy(shopper);
    expect(facts(cart.cartData)).toEqual(onServer);
    for (const card of cards()) {
      const shown = within(card)
        .queryByTestId('Quantidade no carrinho', beneath)
        ?.props.accessibilityLabel.split(': ')[1];
      expect(shown).toBe(onServer.lines[card.props.testID.replace('productCard', '')]?.quantity.toString());
    }
    expect(Object.keys((await heldBy(ana)).lines).filter(isFish)).toEqual([]);
    expect(Object.keys((await heldBy(bruno)).lines).filter((id) => !isFish(id))).toEqual([]);
  },
};

const rows = () => screen.queryAllByTestId(/^select-\d/);
const expectRows = (entries: { name: string; checked: boolean }[]) =>
  expect(rows().map(({ props }) => [props.accessibilityLabel, props.accessibilityState.checked])).toEqual(
    // As many as a list renders before it's scrolled.
    entries.slice(0, Math.max(rows().length, 9)).map(({ name, checked }) => [expect.stringContaining(name), checked]),
  );
async function tickSome({ pick, below, chance }: Dice) {
  for (let taps = chance(0.4) ? 2 + below(3) : 1; taps > 0; taps--) await fireEvent.press(pick(rows()));
}
function pullDown() {
  let list = rows()[0]!;
  while (!list.props.refreshControl) list = list.parent!;
  return act(async () => void list.props.refreshControl.props.onRefresh());
}
/** What a shopper does after a failed save. */
const tickFirst = () => fireEvent.press(rows()[0]!);

const online: Place = {
  async open() {
    const { ecommerceProducts } = await send(
      `{ ecommerceProducts(storeId: "${storeId}", page: 1, pageSize: 25) { products { modelId } } }`,
    );
    const modelIds = JSON.stringify(ecommerceProducts.products.map(({ modelId }: { modelId: string }) => modelId));
    await send(
      `mutation { syncItemToShoppingLists(modelIds: ${modelIds}, shoppingListIds: ["${onlineList}"]) { success } }`,
    );
    await goTo('shopping_list_details', { id: onlineList });
    await screen.findByTestId('select-0');
  },
  async act(dice) {
    if (rows().length < 3 || dice.chance(0.6)) return tickSome(dice);
    await fireEvent.press(dice.pick(screen.getAllByLabelText(/^Mais opções/)));
    await fireEvent.press(await screen.findByText(dice.pick(['Excluir', 'Adicionar ao carrinho'])));
  },
  atLast: tickFirst,
  retry: { ...retry, ShoppingListDetails: pullDown },
  async compare() {
    const variables = { shoppingListItemsId: onlineList, storeId, page: 1, pageSize: 100 };
    const { items } = (await send(SHOPPING_LIST_DETAILS_QUERY, variables)).shoppingListItems;
    expectRows(items.flatMap(({ product, checked }: any) => (product ? { name: product.name, checked } : [])));
    expect(facts(cart.cartData)).toEqual(await heldBy(ana));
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
  atLast: tickFirst,
  compare: async () =>
    expectRows(
      (await send(`{ clubShoppingList(id: "${clubList}") { items { name checked } } }`)).clubShoppingList.items,
    ),
};

const offers: Place = {
  async open() {
    await goTo('offers_activated', { type: 'activatable' });
    await screen.findAllByTestId('favoriteTag');
  },
  async act({ pick, chance }) {
    const { refreshControl, onEndReached } = screen.getByTestId('offerGrid').props;
    if (chance(0.1)) return act(async () => void refreshControl.props.onRefresh());
    if (chance(0.1)) return act(async () => void onEndReached());
    await fireEvent.press(pick(screen.getAllByTestId(pick(['favoriteTag', 'activateOffer_button']))));
  },
  async compare() {
    const { appSales } = await send(APP_SALES_QUERY, { ...sent('AppSales').at(-1), page: 1, personalized: false });
    const onServer = appSales.appSales.map(({ favorited, activated }: any) => [favorited, activated]);
    const hearts = screen.getAllByTestId('favoriteTag').map(({ props }) => props.accessibilityLabel);
    const buttons = screen.getAllByTestId('activateOffer_button').map(({ props }) => props.accessibilityLabel);
    const shown = hearts.map((heart, index) => [heart === 'Desfavoritar', buttons[index].startsWith('Ativado')]);
    expect(shown.slice(0, onServer.length)).toEqual(onServer.slice(0, shown.length));
  },
};

const radios = () => screen.getAllByRole('radio');
async function lookAway() {
  await goTo('contact_us');
  await goBack();
}
const book: Place = {
  async open() {
    for (let number = (await send(ADDRESSES_QUERY)).address_list.addresses.length; number < 8; number++)
      await send(
        `mutation { createConsumerAddress(data: { postalCode: "13570120", street: "Rua Nova", number: "${number}", cityId: "3501" }) { id } }`,
      );
    await goTo('my_addresses');
    await waitFor(() => expect(radios()).toHaveLength(8));
  },
  async act({ pick, chance }) {
    if (chance(0.2)) return lookAway();
    if (chance(0.7) || radios().length < 3) return tap(pick(radios()));
    await fireEvent.press(pick(screen.getAllByLabelText(/^Gerenciar endereço: /)));
    await tap(await screen.findByTestId('delete'));
  },
  retry: { Addresses: lookAway },
  async compare() {
    const { addresses } = (await send(ADDRESSES_QUERY)).address_list;
    expect(radios().map(({ props }) => [props.accessibilityLabel, props.accessibilityState.checked])).toEqual(
      addresses.map(({ street, number, main }: any) => [expect.stringContaining(`${street}, ${number}`), main]),
    );
  },
};

/** The messages that were shown since the last session ended. `storm.changes` is reset along with them. */
const since = { told: [] as string[] };
function watchSessions(storm: Storm) {
  snackBarList.subscribe(() => since.told.push(...messages().map(({ message }) => message)));
  sessionEvents.subscribe((change) => {
    if (change === 'login') return;
    snackBarList.get().forEach(({ id }) => snackBarList.hide(id));
    since.told = [];
    storm.changes.length = 0;
  });
}

/** Leaves out what the app sends by itself. */
const isPressed = (change: string) =>
  !/^(Logout|RefreshAccessToken|AddUserPushToken|RemoveCartCoupon|Save)/.test(change);

/** Mutations are in flight when the session ends, and the next shopper logs in before they are done. */
async function changeShopper(next: string, dice: Dice, storm: Storm) {
  await storm.blow();
  if (shopper === ana) await addMany(dice);
  await tapCard(dice);
  await tapCard(dice);
  await pause(dice.pick([0, 100, 450]));
  await dice.pick([
    () => act(() => consumer.handleLogout()),
    async () => {
      sandbox.do({ action: 'endSessions' });
      await tapCard(dice);
      await pause(1000);
    },
    // The next shopper logs in without a logout.
    () => {},
  ])();
  storm.calm();
  shopper = next;
  const login = await fetchLogin(next);
  await act(() => consumer.handleLogin(...login));
  await storm.settle(1000);
  // The next one hasn't pressed anything yet.
  expect({ told: since.told, changes: storm.changes.filter(isPressed) }).toEqual({ told: [], changes: [] });
  await shelf.compare();
}

test(
  `after ${actions} random actions of seed ${seed} on a bad network, the app shows what the server has`,
  async () => {
    const hand = dice(seed);
    const storm = startStorm(dice(seed + 1));
    watchSessions(storm);
    sandbox.do({ action: 'dropEmptyCarts' });
    await renderInScreen(<Shelf />, { as: ana, local: { deliveryType: 'PICK_UP' } });

    async function visit(place: Place, actions = A_VISIT) {
      await place.open();
      for (let action = 0; action < actions; action++) {
        await storm.blow();
        await place.act(hand);
        await pause(hand.pick([0, 0, 100, 450]));
      }
      await storm.settle();
      if (place.atLast) await place.atLast().then(() => storm.settle());
      const retries = Object.entries(place.retry ?? {}).filter(([query]) => storm.unread.has(query));
      for (const [, retry] of retries) {
        await retry();
        await storm.settle();
      }
      await place.compare();
      if (place !== shelf) await goBack();
    }

    for (let visits = 0; visits * A_VISIT < actions; visits++) {
      const place = [shelf, offers, online, book, club][visits % 5]!;
      await visit(place);
      if (place !== shelf) continue;
      await countRice(hand, storm);
      await changeShopper(bruno, hand, storm);
      await visit(shelf, A_VISIT / 2);
      await changeShopper(ana, hand, storm);
    }
    if (process.env.ACTIONS) console.info(storm.counts);
  },
  60_000 + actions * 2000,
);
