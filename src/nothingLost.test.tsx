/*
 * Renders product cards, presses at random in five areas of the app while the network is
 * disturbed, and then compares what the app shows with what the back end returns. A visit opens an
 * area, acts in it, lets the network settle, does a final action, retries failed queries and
 * compares. Each visit to the products in the main loop is followed by a check with a known
 * quantity and by a change to the other shopper and back. The helpers share `shopper` and the
 * context values that `ProductCards` saves, so they work only after the render.
 */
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
import { currentRoute, goBack, goTo, messages, renderInScreen, sandbox, sent } from '@/testing/app';
import { fetchLogin } from '@/testing/logIn';
import { tap } from '@/testing/interactions';
import { createRandom, pause, simulateBadNetwork, type Random, type BadNetwork } from '@/testing/badNetwork';
import { logIn } from '../sandbox/client';

/* A shopper taps at random on a bad network. For a long run: ACTIONS=1000 SEED=7 npx jest nothingLost */
const actions = Number(process.env.ACTIONS ?? 100);
const seed = Number(process.env.SEED ?? 1);
const ACTIONS_PER_VISIT = 20;

const [ana, bruno] = ['ana@example.com', 'bruno@example.com'];
/** Bruno buys fish and nothing else, and Ana never does: that shows if a press reaches the wrong shopper's cart. */
const isFish = (productId: string) => ['6033', '6034', '6035', '6036'].includes(productId);
/**
 * Decides whose back end data `send` reads and which cards `tapCard` may press. `changeShopper`
 * keeps it in step with the app's login.
 */
let shopper = ana;

const storeId = '9101';
const [onlineList, clubList, order] = ['list-1001-1', 'club-list-1001-2', '5820'];

/**
 * Logs in for each operation instead of using the app's session, so it still works after that
 * session has ended. Errors fail the test here, rather than later as missing data.
 */
async function sendAs(username: string, ...operation: Parameters<Awaited<ReturnType<typeof logIn>>['send']>) {
  const { data, errors } = await (await logIn(sandbox, username)).send(...operation);
  expect(errors).toBeUndefined();
  return data;
}
const send = (...operation: Parameters<Awaited<ReturnType<typeof logIn>>['send']>) => sendAs(shopper, ...operation);

/**
 * An effect in `ProductCards` replaces these three after its renders. Read them at the moment of
 * use: a copy kept across an action may hold an outdated cart or callback.
 */
let cart: CartContextValue;
let consumer: ConsumerContextValue;
let bulkActions: { reorder: () => unknown; addShoppingListToCart: (id: string) => unknown };
const saveValues = (...values: [typeof cart, typeof consumer, typeof bulkActions]) =>
  void ([cart, consumer, bulkActions] = values);

/** The sandbox's first products are one of each kind: weighed, wholesale, club price, variants, limits. */
function ProductCards() {
  const { reorder } = useReorder(order, () => {});
  const { addShoppingListToCart } = useShoppingListsList(false);
  const values = [useCart(), useConsumer(), { reorder, addShoppingListToCart }] as const;
  // It has no dependency list on purpose: it has to run after each render, or the actions would
  // work with old values.
  useEffect(() => saveValues(...values));
  const { data } = useProductsListQuery({ variables: { storeId, page: 1, pageSize: 400 } });
  // Rice, 5001, passes by its number, and fish such as 6033 only by `isFish`. Without that second
  // condition Bruno would have no card to press.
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

/** A part of the app in which the shopper taps for a while. */
interface Area {
  open: () => Promise<unknown>;
  /**
   * Does one action. It may resolve before the requests it started are done, so that actions
   * overlap.
   */
  act: (random: Random) => Promise<unknown>;
  /** The last action of a visit, once the network is good again. */
  finalAction?: () => Promise<unknown>;
  /** By query: how the shopper retries it after a failure. */
  retry?: Record<string, () => PromiseLike<unknown>>;
  /**
   * Fails if app and back end differ. Call it only once the network has settled, as pending
   * changes make them differ for good reason.
   */
  compare: () => Promise<void>;
}

const [plus, minus] = ['Aumentar quantidade', 'Diminuir quantidade'] as const;
/** Also finds cards that the cart covers: it opens after a reorder, perhaps between two taps. */
const includeCovered = { includeHiddenElements: true };
const cards = () => screen.getAllByTestId(/^productCard\d/, includeCovered);
/**
 * Returns whether the card had the button, which lets `tapCard` fall back to another one.
 */
async function press(card: ReturnType<typeof cards>[number], button: string) {
  const found = within(card).queryByTestId(button, includeCovered);
  if (found) await fireEvent.press(found);
  return Boolean(found);
}
/**
 * Goes back only from the cart. Anywhere else, going back would leave the screen with the product
 * cards.
 */
const returnToProducts = async () => void (currentRoute()?.name === 'cart' && (await goBack()));
/** Returns the parts of a cart that are compared. A shopper without one counts as having an empty one. */
const summaryOf = (someCart: Cart | null | undefined) => {
  // Null and undefined both give zeros, but only undefined gives `isKnown: false`. So a cart that
  // the app hasn't got yet doesn't pass for a back end answer of null.
  const { quantityOfItems, cartTotalValue, couponDiscountValue, subTotal, coupon } = someCart ?? {};
  return {
    isKnown: someCart !== undefined,
    ...{ quantityOfItems: quantityOfItems || 0, cartTotalValue: cartTotalValue || 0, subTotal: subTotal || 0 },
    ...{ coupon: coupon || '', discount: couponDiscountValue || 0 },
    lines: Object.fromEntries(
      nonEmptyLines(someCart).map(({ product, quantity, price, acceptSimilar, remarks }) => [
        product.id,
        { quantity, price, acceptSimilar, remarks: remarks || '' },
      ]),
    ),
  };
};
/**
 * Reads the cart of the store that the app has selected now, also for the shopper who isn't logged
 * in. After a change of store, both sides of a comparison are thus about the same store.
 */
const backEndCartOf = async (username: string) =>
  summaryOf((await sendAs(username, CART_QUERY, { storeId: consumer.favoriteStore!.ecommerceId })).cart);

/**
 * Starts the request without waiting for it, so that presses can overlap with it. Settle the
 * network before relying on the result.
 */
const retry = { Cart: () => act(async () => void cart.refetchCart()) };

async function tapCard({ pick, below, chance }: Random) {
  // The id is what follows the prefix: `productCard6033` gives 6033, a fish, so the card is kept
  // if the shopper is Bruno and dropped if it's Ana.
  const ownCards = cards().filter(
    ({ props }) => isFish(props.testID.slice('productCard'.length)) === (shopper === bruno),
  );
  const card = pick(ownCards);
  // About four times in ten it's a quick series of taps on one card. If a minus is drawn but the
  // card has no such button, `press` returns false and the plus is pressed instead.
  for (let taps = chance(0.4) ? 2 + below(4) : 1; taps > 0; taps--)
    (chance(0.35) && (await press(card, minus))) || (await press(card, plus));
}

/**
 * Both look up `bulkActions` when they are called, so they use the callbacks of the latest render.
 * The promises are dropped, so the next tap can come before the response.
 */
const reorder = () => act(async () => void bulkActions.reorder());
const addList = () => act(async () => void bulkActions.addShoppingListToCart(onlineList));
/** Only Ana has an order and a list. */
const addMany = ({ pick }: Random) =>
  pick([
    () => tap(pick(screen.getAllByTestId(/^featuredComboItemAddToCartButton/, includeCovered))),
    reorder,
    addList,
  ])();

/** It isn't enough that app and back end agree: every press must have reached the cart, even on a slow network. */
async function checkRiceQuantity(random: Random, network: BadNetwork) {
  // The count of five below only holds from an empty cart. Settling and comparing first makes sure
  // that nothing from the visit before is still on its way.
  await act(async () => cart.emptyCart());
  await network.settle(1000);
  await products.compare();

  // The delay is at least 1000 ms and the pauses between steps are at most 450 ms, so further
  // presses come while these additions are pending.
  for (const operation of ['AddOrderItemsToCart', 'AddShoppingListToCart'])
    sandbox.plan({ operation, outcome: 'delay', ms: 1000 + random.below(2000) });

  const addRice = () => press(screen.getByTestId('productCard5001', includeCovered), plus);
  // The order and the list have one rice each. An earlier visit may have removed it from the list.
  await send(`mutation { syncItemToShoppingLists(modelId: "m5001", shoppingListIds: ["${onlineList}"]) { success } }`);
  // One press, one rice from the order and one from the list make three, and the two shuffled
  // presses make five. The refetches add nothing, but may bring an answer that doesn't include a
  // pending press yet.
  const [ordered, shuffled] = [
    [addRice, reorder, addList],
    [addRice, addRice, retry.Cart, retry.Cart],
  ];
  while (ordered.length || shuffled.length) {
    // `ordered` is used up first, from its start. Only then does `shift` return undefined, and a
    // random one of the remaining steps is taken out of `shuffled`, so each step runs exactly
    // once.
    await (ordered.shift() ?? shuffled.splice(random.below(shuffled.length), 1)[0]!)();
    await pause(random.pick([0, 100, 450]));
  }
  await network.settle(1000);
  await products.compare();
  expect((await backEndCartOf(ana)).lines['5001']?.quantity).toBe(5);
}

const products: Area = {
  retry,
  // The test has rendered the cards already, so there's nothing to navigate to, and `visit`
  // doesn't go back from here either.
  open: () => screen.findAllByTestId(/^productCard\d/),
  async act(random) {
    const { pick, below, chance } = random;
    await returnToProducts();
    // Later odds apply only to what earlier lines leave over: Ana adds many products in 15 % of
    // the actions, and changes the store in 5 % of the other 85 %, so about 4 %.
    if (shopper === ana && chance(0.15)) return addMany(random);
    if (chance(0.05)) return act(async () => consumer.handleChangeFavoriteStore({ id: pick(['101', '102']) }));
    const lines = nonEmptyLines(cart.cartData);
    if (!lines.length || chance(0.7)) return tapCard(random);
    const cartItemId = pick(lines).id;
    // The random values inside are drawn only for the function that is picked. Emptying the cart
    // needs a second draw, so it happens in about 6 % of these changes, a fifth of 30 %. The
    // coupon's rejection is caught because the promise is dropped below, where nobody else would
    // handle it.
    const change = pick([
      () => cart.removeCartItem({ cartItemId }),
      () => cart.onToggleSimilar({ cartItemId }),
      () => cart.onSetItemRemarks({ cartItemId, remarks: `Nota ${below(100)}` }),
      () => cart.onCartCouponChanged(pick(['DEZ', 'VALE5', undefined])).catch(() => {}),
      () => chance(0.3) && cart.emptyCart(),
    ]);
    await act(async () => void change());
  },
  async finalAction() {
    if (shopper !== ana) return;
    // The response gets lost, and the back end adds the list later, when nobody expects it any more.
    sandbox.plan({ operation: 'AddShoppingListToCart', outcome: 'linger', ms: 3000 });
    await addList();
  },
  async compare() {
    await returnToProducts();
    // One answer serves for both checks: the cart in the context has to match it, and so does the
    // quantity on each card.
    const expected = await backEndCartOf(shopper);
    expect(summaryOf(cart.cartData)).toEqual(expected);
    for (const card of cards()) {
      // A card without a quantity gives undefined, as does a product that isn't in the cart, so
      // these match. Otherwise text is compared with text, such as '2' for a quantity of 2.
      const shown = within(card).queryByTestId('Quantidade no carrinho', includeCovered)?.children.join('');
      expect(shown).toBe(expected.lines[card.props.testID.replace('productCard', '')]?.quantity.toString());
    }
    // Checks both carts, whoever is logged in: a mutation sent for the wrong shopper would end up
    // in the cart that the app isn't showing.
    expect(Object.keys((await backEndCartOf(ana)).lines).filter(isFish)).toEqual([]);
    expect(Object.keys((await backEndCartOf(bruno)).lines).filter((id) => !isFish(id))).toEqual([]);
  },
};

const rows = () => screen.queryAllByTestId(/^select-\d/);
/**
 * Missing rows fail too: if 5 rows are shown of a list of 12, they are compared with 9 entries. If
 * 12 are shown of a list of 20, the first 12 entries count.
 */
const expectRows = (entries: { name: string; checked: boolean }[]) =>
  expect(rows().map(({ props }) => [props.accessibilityLabel, props.accessibilityState.checked])).toEqual(
    // As many as a list renders before it's scrolled.
    entries.slice(0, Math.max(rows().length, 9)).map(({ name, checked }) => [expect.stringContaining(name), checked]),
  );
/**
 * Picks a row for each tap, unlike `tapCard`, so a series can tick several rows or the same one
 * twice. It needs at least one row.
 */
async function tickSome({ pick, below, chance }: Random) {
  for (let taps = chance(0.4) ? 2 + below(3) : 1; taps > 0; taps--) await fireEvent.press(pick(rows()));
}
function pullToRefresh() {
  let list = rows()[0]!;
  // The refresh control belongs to the list around the rows, so this climbs from the first row
  // until an element has one. If none has, it ends in an error at the root.
  while (!list.props.refreshControl) list = list.parent!;
  return act(async () => void list.props.refreshControl.props.onRefresh());
}
/** Ticks once more, as a shopper would after a failed save: that also saves the ticks before it. */
const tickFirst = () => fireEvent.press(rows()[0]!);

const online: Area = {
  async open() {
    const { ecommerceProducts } = await send(
      `{ ecommerceProducts(storeId: "${storeId}", page: 1, pageSize: 25) { products { modelId } } }`,
    );
    // A JSON array of strings is also a valid list in GraphQL, so it can be put into the text of
    // the mutation.
    const modelIds = JSON.stringify(ecommerceProducts.products.map(({ modelId }: { modelId: string }) => modelId));
    // Earlier visits may have deleted items. This adds them again before the screen opens, so that
    // there are rows to tick and to delete.
    await send(
      `mutation { syncItemToShoppingLists(modelId: "", modelIds: ${modelIds}, shoppingListIds: ["${onlineList}"]) { success } }`,
    );
    await goTo('shopping_list_details', { id: onlineList });
    await screen.findByTestId('select-0');
  },
  async act(random) {
    // With fewer than three rows it only ticks, so that deleting doesn't use up the rows that
    // later taps and `finalAction` need.
    if (rows().length < 3 || random.chance(0.6)) return tickSome(random);
    await fireEvent.press(random.pick(screen.getAllByLabelText(/^Mais opções/)));
    await fireEvent.press(await screen.findByText(random.pick(['Excluir', 'Adicionar ao carrinho'])));
  },
  finalAction: tickFirst,
  retry: { ...retry, ShoppingListDetails: pullToRefresh },
  async compare() {
    const variables = { shoppingListItemsId: onlineList, storeId, pageSize: 10 };
    // Three pages of 10 have room for the 25 products that `open` puts on the list. `Promise.all`
    // keeps the order of the pages, whichever answers first, and the rows are compared in that
    // order.
    const pages = [1, 2, 3].map((page) => send(SHOPPING_LIST_DETAILS_QUERY, { ...variables, page }));
    const items = (await Promise.all(pages)).flatMap(({ shoppingListItems }) => shoppingListItems.items);
    expectRows(items.flatMap(({ product, checked }: any) => (product ? { name: product.name, checked } : [])));
    // Items can be added to the cart from this screen, so the cart has to match as well. The main
    // loop opens this area only while Ana is logged in.
    expect(summaryOf(cart.cartData)).toEqual(await backEndCartOf(ana));
  },
};

const club: Area = {
  async open() {
    await goTo('club_shopping_list_details', { id: clubList });
    await screen.findByTestId('select-0');
  },
  async act(random) {
    if (random.chance(0.5)) return tickSome(random);
    // The limit is drawn each time, from 2 to 8. A list of two rows therefore gets a new item, one
    // of nine loses one, and for lengths in between it's down to chance, so the list neither runs
    // empty nor keeps growing.
    if (rows().length > 2 + random.below(7)) return fireEvent.press(random.pick(screen.getAllByLabelText(/^Remover /)));
    await fireEvent.press(screen.getByText('Adicionar item'));
    const field = await screen.findByTestId('inputShoppingListItemName');
    await fireEvent.changeText(field, `item ${random.below(1000)}`);
    await fireEvent(field, 'blur');
  },
  finalAction: tickFirst,
  compare: async () =>
    expectRows(
      (await send(`{ clubShoppingList(id: "${clubList}") { items { name checked } } }`)).clubShoppingList.items,
    ),
};

const offers: Area = {
  async open() {
    await goTo('offers_activated', { type: 'activatable' });
    await screen.findAllByTestId('favoriteTag');
  },
  async act({ pick, chance }) {
    const { refreshControl, onEndReached } = screen.getByTestId('offerGrid').props;
    // Refreshing and loading the next page are only started here, by calling the grid's handlers,
    // so the presses that follow overlap with them.
    if (chance(0.1)) return act(async () => void refreshControl.props.onRefresh());
    if (chance(0.1)) return act(async () => void onEndReached());
    await fireEvent.press(pick(screen.getAllByTestId(pick(['favoriteTag', 'activateOffer_button']))));
  },
  async compare() {
    // Takes over the variables of the app's latest request, so that the same offers are asked for,
    // but from the first page, where the grid starts.
    const { appSales } = await send(APP_SALES_QUERY, { ...sent('AppSales').at(-1), page: 1, personalized: false });
    const expected = appSales.appSales.map(({ favorited, activated }: any) => [favorited, activated]);
    const hearts = screen.getAllByTestId('favoriteTag').map(({ props }) => props.accessibilityLabel);
    const buttons = screen.getAllByTestId('activateOffer_button').map(({ props }) => props.accessibilityLabel);
    // Hearts and buttons are paired by position, which relies on each offer showing one of both.
    const shown = hearts.map((heart, index) => [heart === 'Desfavoritar', buttons[index].startsWith('Ativado')]);
    // The grid may hold more pages than the one fetched, or show fewer offers than it has. Only
    // the common beginning is compared: with 20 shown and 10 expected, the first 10.
    expect(shown.slice(0, expected.length)).toEqual(expected.slice(0, shown.length));
  },
};

const radios = () => screen.getAllByRole('radio');
/**
 * This is also how a shopper retries the addresses after a failure: the return to the screen has
 * to load them again.
 */
async function leaveAndReturn() {
  await goTo('contact_us');
  await goBack();
}
const addressBook: Area = {
  async open() {
    // Fills the address book up to eight. With five addresses left it creates numbers 5, 6 and 7,
    // and with eight it creates none.
    for (let number = (await send(ADDRESSES_QUERY)).address_list.addresses.length; number < 8; number++)
      await send(
        `mutation { createConsumerAddress(data: { postalCode: "13570120", street: "Rua Nova", number: "${number}", cityId: "3501" }) { id } }`,
      );
    await goTo('my_addresses');
    await waitFor(() => expect(radios()).toHaveLength(8));
  },
  async act({ pick, chance }) {
    if (chance(0.2)) return leaveAndReturn();
    // Addresses are deleted only while at least three are shown, so there are still some to choose
    // between.
    if (chance(0.7) || radios().length < 3) return tap(pick(radios()));
    await fireEvent.press(pick(screen.getAllByLabelText(/^Gerenciar endereço: /)));
    await tap(await screen.findByTestId('delete'));
  },
  retry: { Addresses: leaveAndReturn },
  async compare() {
    const { addresses } = (await send(ADDRESSES_QUERY)).address_list;
    // Checks the order of the addresses too, and that the selected one is the back end's main
    // address.
    expect(radios().map(({ props }) => [props.accessibilityLabel, props.accessibilityState.checked])).toEqual(
      addresses.map(({ street, number, main }: any) => [expect.stringContaining(`${street}, ${number}`), main]),
    );
  },
};

/** The messages that were shown since the last session ended. `network.changes` is reset along with them. */
const sinceSessionEnd = { messages: [] as string[] };
function watchSessions(network: BadNetwork) {
  // Each change of the list records all messages shown at that time, so one message can be in here
  // repeatedly. That's fine, as the check only asks whether there are any.
  snackBarList.subscribe(() => sinceSessionEnd.messages.push(...messages().map(({ message }) => message)));
  sessionEvents.subscribe((event) => {
    if (event === 'login') return;
    // Hide the messages before the array is replaced: hiding can call the subscriber above, which
    // would record those still shown as messages of the new session.
    snackBarList.get().forEach(({ id }) => snackBarList.hide(id));
    sinceSessionEnd.messages = [];
    network.changes.length = 0;
  });
}

/** Returns whether the shopper caused the mutation. The others are sent by the app itself. */
const isByShopper = (change: string) =>
  !/^(Logout|RefreshAccessToken|AddUserPushToken|RemoveCartCoupon|Save)/.test(change);

/** Mutations are in flight when the session ends, and the next shopper logs in before they are done. */
async function changeShopper(next: string, random: Random, network: BadNetwork) {
  await network.disturb();
  if (shopper === ana) await addMany(random);
  await tapCard(random);
  await tapCard(random);
  await pause(random.pick([0, 100, 450]));
  await random.pick([
    () => act(() => consumer.handleLogout()),
    async () => {
      // The app isn't told that its session is over. It can only find out from a request, which is
      // what the tap and the pause are for.
      sandbox.do({ action: 'endSessions' });
      await tapCard(random);
      await pause(1000);
    },
    // The next shopper logs in without a logout.
    () => {},
  ])();
  network.stopDisturbing();
  // Set this along with the login: from here on `products.compare` has to expect the next
  // shopper's cart.
  shopper = next;
  const login = await fetchLogin(next);
  await act(() => consumer.handleLogin(...login));
  // Leaves time for late responses to the previous shopper's mutations, so that a message or a
  // change they cause is caught below.
  await network.settle(1000);
  // The next shopper hasn't pressed anything yet.
  expect({ messages: sinceSessionEnd.messages, changes: network.changes.filter(isByShopper) }).toEqual({
    messages: [],
    changes: [],
  });
  await products.compare();
}

test(
  `after ${actions} random actions of seed ${seed} on a bad network, the app shows what the back end has`,
  async () => {
    // The network has a random generator of its own. With a shared one, an additional request
    // could shift all the shopper's later choices.
    const random = createRandom(seed);
    const network = simulateBadNetwork(createRandom(seed + 1));
    // Subscribe before the render, so that no message or session event is missed.
    watchSessions(network);
    sandbox.do({ action: 'dropEmptyCarts' });
    await renderInScreen(<ProductCards />, { as: ana, local: { deliveryType: 'PICK_UP' } });

    async function visit(area: Area, actionCount = ACTIONS_PER_VISIT) {
      await area.open();
      for (let action = 0; action < actionCount; action++) {
        await network.disturb();
        await area.act(random);
        await pause(random.pick([0, 0, 100, 450]));
      }
      await network.settle();
      if (area.finalAction) await area.finalAction().then(() => network.settle());
      // Retries only what failed: if `Addresses` is among the failed queries, the address book is
      // left and opened again. Without this, the app would rightly still show old data, and the
      // comparison would fail.
      const retries = Object.entries(area.retry ?? {}).filter(([query]) => network.failedQueries.has(query));
      for (const [, retryQuery] of retries) {
        await retryQuery();
        await network.settle();
      }
      await area.compare();
      // Returns to the product cards, from which the next area is opened and which
      // `checkRiceQuantity` and `changeShopper` need.
      if (area !== products) await goBack();
    }

    // The default of 100 actions gives five visits, one to each area, and 1000 give ten rounds. A
    // started visit is completed, so 110 actions make six visits. Bruno's shorter visits aren't
    // counted.
    for (let visits = 0; visits * ACTIONS_PER_VISIT < actions; visits++) {
      const area = [products, offers, online, addressBook, club][visits % 5]!;
      await visit(area);
      if (area !== products) continue;
      await checkRiceQuantity(random, network);
      await changeShopper(bruno, random, network);
      await visit(products, ACTIONS_PER_VISIT / 2);
      // Ana has to be back before the next area, as the lists and the order are hers.
      await changeShopper(ana, random, network);
    }
    if (process.env.ACTIONS) console.info(network.counts);
  },
  60_000 + actions * 2000,
);
