/*
 * Renders the list screens against a sandbox back end and checks what the shopper sees and which
 * requests were sent. A test typically plans an outcome for a named operation, acts on the screen,
 * then reads `sent` or `messages`. The plan has to be set before the action that causes the
 * request. A second phone is played by a separate login that writes to the same lists, bypassing
 * the rendered app. Checks that something did not happen come after a wait, because they would
 * otherwise pass too early.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { UPDATE_CLUB_SHOPPING_LIST_MUTATION, UPDATE_SHOPPING_LIST_ITEMS_MUTATION } from '@/api';
import { device } from '@/platform/device';
import {
  currentRoute,
  expectMessage,
  goBack,
  goTo,
  messages,
  press,
  renderScreen,
  sandbox,
  sent,
  waitForIdle,
} from '@/testing/app';
import { returnToApp, withAppState } from '@/testing/appState';
import { endSession, logInOnScreen } from '@/testing/loginForm';
import { pressTwice, tap } from '@/testing/interactions';
import { shortenRetryDelays } from '@/testing/retries';
import { changeResponses, holdResponse } from '@/testing/sandbox';
import { translate } from '@/translations';
import { logIn } from '../../../sandbox/client';
import { listState } from '../../../sandbox/data/lists';
import { products } from '../../../sandbox/data/products';
import { flagIds } from '../../../sandbox/data/retailer';

withAppState();

/**
 * Also the login of the "other phone", so both write to the same account.
 */
const as = 'ana@example.com';
const unexpectedError = 'Um erro inesperado aconteceu, por favor tente novamente mais tarde';
/**
 * Expected payloads are computed from these lists, so they hold only while the rendered app starts
 * from the same data.
 */
const { onlineLists, clubLists } = listState();
const row = (index: number) => screen.findByTestId(`select-${index}`);
/**
 * The index counts rendered rows. It differs from the position in `items` after an entry that
 * isn't shown.
 */
const tick = async (index: number) => fireEvent.press(await row(index));

/** The next two requests of this mutation get lost, and meanwhile another phone changes the list. */
function loseNext(mutation: string, changeOnOtherPhone: () => Promise<unknown>) {
  // Kept so that requests other than this mutation still get through, and so that it can be put
  // back after the second loss.
  const { fetch } = globalThis;
  let lost = 0;
  globalThis.fetch = async (input, init) => {
    // The operation is recognised by the text of the request body. A request without a body
    // becomes the string "undefined" and passes through.
    if (!String(init?.body).includes(`mutation ${mutation}`)) return fetch(input, init);
    // The first loss waits for the other phone's change, so the app's next attempt meets a changed
    // list. The second puts the real `fetch` back before it fails, so the third attempt arrives.
    if (++lost === 2) globalThis.fetch = fetch;
    else await changeOnOtherPhone();
    // The kind of error that `fetch` rejects with when the network fails. The mutation itself is
    // not passed on to the back end.
    throw new TypeError('Network request failed');
  };
}

/**
 * The menus are counted from zero in screen order. Once an entry has disappeared, the same index
 * therefore opens the menu of the one that followed it.
 */
async function choose(menuIndex: number, option: string) {
  await fireEvent.press((await screen.findAllByRole('button', { name: /^Mais opções/ }))[menuIndex]!);
  await fireEvent.press(await screen.findByText(option));
}

describe('the lists', () => {
  test('a failed request is not shown as "no lists"', async () => {
    // Planned for one request only, so the press on "Tentar novamente" gets the lists.
    sandbox.plan({ operation: 'ShoppingLists', outcome: 'error' });
    await renderScreen('shopping_lists', { as });
    await press('Tentar novamente');
    await screen.findByText('Compra do mês');
  });

  test('the thirtieth list is the last', async () => {
    await renderScreen('shopping_lists', { as: 'gilda@example.com' });
    await screen.findByText(/^\*Atingiu o limite/);
    expect(screen.getByTestId('addNewShoppingList')).toBeDisabled();
  });

  test('a taken or refused name leaves the form open', async () => {
    await renderScreen('shopping_lists', { as });
    await choose(0, 'Renomear');
    const field = await screen.findByLabelText('Nome da lista');
    // The trailing space doesn't make this a new name: it's still reported as taken.
    await fireEvent.changeText(field, 'Churrasco ');
    await press('Salvar');
    await screen.findByText(/^Já existe uma lista/);

    await fireEvent.changeText(field, ' Rancho ');
    sandbox.plan({ operation: 'UpdateShoppingList', outcome: 'refuse', message: 'Nome proibido' });
    await press('Salvar');
    await expectMessage('Nome proibido', 'danger');
    // Hidden elements are included because the open form may hide the list behind it, and a name
    // changed too early would go unnoticed there.
    expect(screen.queryByText('Rancho', { includeHiddenElements: true })).toBeNull();
    // No text is typed again: the form has kept the name, and the refusal was planned for one
    // request.
    await press('Salvar');
    await screen.findByText('Rancho');
  });

  test('a renamed club list keeps its items', async () => {
    await renderScreen('shopping_lists', { as, flag: flagIds.emporium, unit: 'u-306', store: null });
    await choose(0, 'Renomear');
    await fireEvent.changeText(await screen.findByLabelText('Nome da lista'), 'Sítio');
    await press('Salvar');
    await screen.findByText('Sítio');
    // The count comes from the data before the renaming, so a rename that dropped the items would
    // show another number.
    expect(screen.getByText(`itens: ${clubLists[0]!.items.length}`)).toBeOnTheScreen();
  });

  test('pressing the return key twice creates one list, and its late response does not close the next sheet', async () => {
    await renderScreen('shopping_lists', { as });
    await press('Criar uma nova lista');
    const field = await screen.findByLabelText('Nome da lista');
    await fireEvent.changeText(field, 'Praia');
    // Long enough for the sheet to be closed and another one opened before the response arrives.
    sandbox.plan({ operation: 'CreateShoppingList', outcome: 'delay', ms: 2500 });
    // Both calls use the same handler within one `act`, so the second can't rely on a render that
    // the first has caused.
    await act(async () => [1, 2].forEach(() => field.props.onSubmitEditing({ nativeEvent: {} })));
    await fireEvent.press(screen.getByTestId('close'));
    await choose(0, 'Renomear');
    await expectMessage('Lista de compras criada com sucesso', 'success');
    expect(sent('CreateShoppingList')).toHaveLength(1);

    // `getBy` doesn't wait: the rename sheet must still be open right after the late response of
    // the creation.
    await fireEvent.changeText(screen.getByLabelText('Nome da lista'), 'Rancho');
    await press('Salvar');
    await screen.findByText('Rancho');
  });

  test('a new list whose response was lost is created only once, even if its name comes back in capitals', async () => {
    await renderScreen('shopping_lists', { as });
    // Makes the back end appear to store "PRAIA" for "Praia", so finding the created list needs a
    // comparison that ignores case.
    changeResponses('ShoppingLists', ({ data }) =>
      data?.shoppingLists.forEach((list: { name: string }) => (list.name = list.name.toUpperCase())),
    );
    await press('Criar uma nova lista');
    await fireEvent.changeText(await screen.findByLabelText('Nome da lista'), 'Praia');
    sandbox.plan({ operation: 'CreateShoppingList', outcome: 'cut' });
    // Both attempts to look the new list up fail as well, so the app can't tell whether it was
    // created and has to say so.
    sandbox.plan({ operation: 'ShoppingLists', outcome: 'error', times: 2 });
    await press('Salvar');
    await expectMessage(translate('errors.unknown_outcome'), 'warning');
    // This time the lists can be fetched. "PRAIA" is found among them, so success is reported
    // without a second creation.
    await press('Salvar');
    await expectMessage('Lista de compras criada com sucesso', 'success');
    expect(await screen.findAllByText('PRAIA')).toHaveLength(1);
    expect(sent('CreateShoppingList')).toHaveLength(1);
  });

  describe('adding a whole list to the cart', () => {
    const add = () => choose(1, 'Adicionar ao carrinho');
    const done = ['Lista adicionada ao carrinho', 'success'] as const;
    // Rows without a kind expect a warning. A lost response has its own text, since the products
    // may have been added nevertheless, while an answer without an error counts as success
    // whatever it contains.
    test.each([
      ['a lost response', { outcome: 'cut' }, translate('errors.unconfirmed_addition')],
      ['an error', { outcome: 'error' }, unexpectedError],
      ['an unexpected success message', { outcome: 'refuse', message: 'added' }, ...done],
      ['an empty response', { outcome: 'empty' }, ...done],
    ] as const)(
      'after %s (%j), the shopper sees "%s"',
      async (_, plan, message, kind: 'warning' | 'success' = 'warning') => {
        await renderScreen('shopping_lists', { as });
        sandbox.plan({ operation: 'AddShoppingListToCart', ...plan });
        await add();
        await expectMessage(message, kind);
      },
    );

    test('a second press does not add it again', async () => {
      await renderScreen('shopping_lists', { as });
      // Keeps the first request open while the menu is used a second time.
      sandbox.plan({ operation: 'AddShoppingListToCart', outcome: 'delay', ms: 1500 });
      await add();
      await add();
      await expectMessage(...done);
      // A second request could still be on its way when the success message shows, so the count is
      // taken after everything has settled.
      await waitForIdle();
      expect(sent('AddShoppingListToCart')).toHaveLength(1);
    });
  });

  test('a list that could not be deleted comes back', async () => {
    await renderScreen('shopping_lists', { as });
    sandbox.plan({ operation: 'DeleteShoppingList', outcome: 'error' });
    await choose(0, 'Excluir');
    await fireEvent.press(await screen.findByTestId('confirmAction'));
    await expectMessage(unexpectedError, 'warning');
    await screen.findByText('Compra do mês');
  });
});

test.each(['shopping_lists', 'shopping_list_details'] as const)(
  '"%s" opens the store selection before anything is added to the cart',
  async (route) => {
    await renderScreen(route, { as, store: null, params: { id: onlineLists[0]!.id } });
    await choose(0, 'Adicionar ao carrinho');
    await waitFor(() => expect(currentRoute()?.name).toBe('delivery_mode'));
    // Read after the route has changed, so it also covers a message shown on the way there.
    expect(messages()).toEqual([]);
  },
);

test.each([
  ['shopping_list_details', onlineLists[0]!, 'UpdateShoppingListItems'],
  ['club_shopping_list_details', clubLists[1]!, 'UpdateClubShoppingList'],
] as const)('%s: null in response to a tick is not reported as a failure', async (route, { id }, operation) => {
  await renderScreen(route, { as, params: { id } });
  sandbox.plan({ operation, outcome: 'empty' });
  await tick(0);
  // The save has to be sent and the app idle before the messages are read; an earlier check would
  // pass before a failure could be reported.
  await waitFor(() => expect(sent(operation)).toHaveLength(1));
  await waitForIdle();
  expect(messages()).toEqual([]);
});

describe('an online list', () => {
  const { id, name, items } = onlineLists[0]!;
  const open = () => renderScreen('shopping_list_details', { as, params: { id } });
  // Every save carries the whole list, so each element here is a complete list of entries.
  const saves = () => sent('UpdateShoppingListItems').map(({ items }) => items);
  // Positions refer to `items`, not to rows. `withTicks(0, 1)` ticks the first two entries and
  // leaves the order and the other entries as they were.
  const withTicks = (...indexes: number[]) =>
    items.map((item, index) => (indexes.includes(index) ? { ...item, checked: true } : item));
  // Replaces the whole list: entries missing from `savedItems` are removed from it.
  const saveOnOtherPhone = async (savedItems: typeof items) => {
    const { send } = await logIn(sandbox, as);
    await send(UPDATE_SHOPPING_LIST_ITEMS_MUTATION, { shoppingListId: id, items: savedItems });
  };

  test('a burst of ticks sends the whole list once, with unloaded pages and unsold products but without a deleted entry', async () => {
    // A page has ten entries. Without an eleventh, nothing would be unloaded and the test would
    // prove less than its title says.
    expect(items.length).toBeGreaterThan(10);
    await open();
    await tick(0);
    await tick(1);
    await choose(3, 'Excluir');
    await goBack();
    // The outer array has one element, so a separate save for each tick would fail. The entry at
    // index 3 is filtered out after the ticks are set, so the positions still match.
    await waitFor(() => expect(saves()).toEqual([withTicks(0, 1).filter((_, index) => index !== 3)]));
  });

  test('a failed tick is reported, survives a refetch and is sent with the next one', async () => {
    await open();
    sandbox.plan({ operation: 'UpdateShoppingListItems', outcome: 'error' });
    await tick(0);
    await expectMessage(unexpectedError, 'warning');
    await choose(3, 'Excluir');
    // The eleventh entry moves up to the first page when the fourth is deleted, so its appearance
    // shows that a refetch has taken place.
    await screen.findByTestId(`listItem${items[10]!.modelId}`);
    expect(await row(0)).toBeChecked();
    await tick(1);
    // The failed save is the first in the list. The second has to contain both ticks, and the
    // deleted entry must not return with it.
    await waitFor(() => expect(saves()[1]).toEqual(withTicks(0, 1).filter((_, index) => index !== 3)));
  });

  test('a tick that gets lost twice is saved again together with what another phone has ticked meanwhile', async () => {
    await open();
    await row(0);
    loseNext('UpdateShoppingListItems', () => saveOnOtherPhone(withTicks(1)));
    await tick(0);
    // Entry 0 was ticked here and entry 1 on the other phone during the first loss. A repeat of
    // the original payload would lack the latter.
    await waitFor(() => expect(saves().at(-1)).toEqual(withTicks(0, 1)));
    expect(messages()).toEqual([]);
  });

  test('a return to the app shows what another phone has ticked and added, even on a new page', async () => {
    // Exactly one full page, so the entry added later needs a page that the screen has not loaded
    // yet.
    await saveOnOtherPhone(items.slice(0, 10));
    await open();
    await row(0);
    await saveOnOtherPhone(withTicks(0).slice(0, 11));
    await returnToApp();
    await screen.findByTestId(`listItem${items[10]!.modelId}`);
    expect(await row(0)).toBeChecked();

    await saveOnOtherPhone(withTicks(0, 10).slice(0, 11));
    await returnToApp();
    // One entry isn't sold any more, so the eleventh is the tenth row.
    await waitFor(async () => expect(await row(9)).toBeChecked());

    // Back to ten entries, with the tick moved from the first to the second.
    await saveOnOtherPhone(withTicks(1).slice(0, 10));
    await returnToApp();
    await waitFor(async () => expect(await row(1)).toBeChecked());
    // The list fits on one page again, so the last request must be for page 1 and not for the page
    // that has gone.
    expect(sent('ShoppingListDetails').at(-1)).toMatchObject({ page: 1 });
  });

  test('the pages of a long list are refetched at the same time, and only once after several deletions', async () => {
    const pages = () => sent('ShoppingListDetails').map(({ page }) => page);
    // Every product becomes an entry, which makes the list long enough for three pages.
    await saveOnOtherPhone(products().map(({ modelId }) => ({ modelId, checked: false })));
    await open();
    const firstRow = await row(0);
    // The event is repeated until all pages were requested, because one that arrives during
    // loading may have no effect. The exact comparison also rejects a page requested twice.
    await waitFor(async () => {
      await fireEvent(firstRow, 'endReached');
      expect(pages()).toEqual([1, 2, 3]);
    });
    // Page 3 must be requested while the response for page 2 is held back. If the pages were
    // fetched one after another, the next wait would time out.
    const second = holdResponse('"page":2');
    await returnToApp();
    await waitFor(() => expect(pages().slice(3)).toEqual([1, 2, 3]));
    second.release();

    // Keeps the first deletion open while the second is chosen, so that they overlap.
    sandbox.plan({ operation: 'DeleteShoppingListItems', outcome: 'delay', ms: 1000 });
    await choose(0, 'Excluir');
    await choose(0, 'Excluir');
    await waitFor(() => expect(sent('DeleteShoppingListItems')).toHaveLength(2));
    await waitForIdle();
    // The first six requests are the initial load and the return. Two deletions may add only one
    // more round of three.
    expect(pages().slice(6)).toEqual([1, 2, 3]);
  });

  test('no entry disappears if a page comes without its record after a return', async () => {
    await open();
    await fireEvent(await row(0), 'endReached');
    const eleventh = await screen.findByTestId(`listItem${items[10]!.modelId}`);
    // Plans are used up in order. This one lets the first refetched page through, so that the
    // empty answer meets the second.
    sandbox.plan({ operation: 'ShoppingListDetails', outcome: 'delay', ms: 0 });
    sandbox.plan({ operation: 'ShoppingListDetails', outcome: 'empty' });
    await returnToApp();
    // Two pages from the first load and two from the return.
    await waitFor(() => expect(sent('ShoppingListDetails')).toHaveLength(4));
    await waitForIdle();
    // The element was found before the return, so this also fails if the row was removed and then
    // drawn anew.
    expect(eleventh).toBeOnTheScreen();
  });

  test('the end of the session is not reported as a failure, and the next shopper does not see the list’s name', async () => {
    await renderScreen('shopping_lists', { as });
    await fireEvent.press(await screen.findByText(name));
    await row(0);
    // The session ends on the back end only; the app finds out when the tick is sent.
    sandbox.do({ action: 'endSessions' });
    await tick(0);
    await logInOnScreen('bruno@example.com');
    await waitForIdle();
    expect(messages()).toEqual([]);
    // The screen reads the name from the cached lists, so it would show up here if Ana's cache
    // were kept for Bruno.
    expect(screen.queryByText(name)).toBeNull();
  });

  test('a deletion that ends after the return to the lists changes their count', async () => {
    await renderScreen('shopping_lists', { as });
    await fireEvent.press(await screen.findByText(name));
    await row(0);
    // The response must arrive after the details were left, or the count on the lists would be
    // fetched with the deletion already done.
    sandbox.plan({ operation: 'DeleteShoppingListItems', outcome: 'delay', ms: 1000 });
    await choose(0, 'Excluir');
    await goBack();
    await screen.findByText(`itens: ${items.length - 1}`);
  });

  test('an entry that could not be deleted comes back', async () => {
    await open();
    sandbox.plan({ operation: 'DeleteShoppingListItems', outcome: 'error' });
    await choose(0, 'Excluir');
    await expectMessage(unexpectedError, 'warning');
    await screen.findByTestId(`listItem${items[0]!.modelId}`);
  });

  test('"add to cart" adds one step to the quantity in the cart', async () => {
    // Its first entry is sold by weight.
    await renderScreen('shopping_list_details', { as, params: { id: onlineLists[1]!.id } });
    await choose(0, 'Adicionar ao carrinho');
    await expectMessage('Item adicionado ao carrinho com sucesso', 'success');
    await choose(0, 'Adicionar ao carrinho');
    // The second request carries the new total, 0.15 above the first, and not just the step. The
    // comparison is exact, so a floating-point remainder would fail too.
    await waitFor(() => expect(sent('AddOrUpdateCartItem').map(({ data }) => data.quantity)).toEqual([0.3, 0.45]));
  });

  test.each([
    ['nothing was added', () => void sandbox.plan({ operation: 'AddOrUpdateCartItem', outcome: 'empty' })],
    ['the session has ended', () => void sandbox.do({ action: 'endSessions' })],
  ])('"add to cart" does not report a success if %s', async (_, causeFailure) => {
    await open();
    // Loading has to finish first, so that the failure meets the request to the cart and not one
    // that fills the screen.
    await waitForIdle();
    causeFailure();
    await choose(0, 'Adicionar ao carrinho');
    await waitFor(() => expect(sent('AddOrUpdateCartItem')).not.toEqual([]));
    await waitForIdle();
    // Only a success is ruled out, since the two causes may lead to different messages or to none.
    expect(messages()).not.toContainEqual(expect.objectContaining({ kind: 'success' }));
  });

  test.each([
    [{ stock: 1 }, translate('errors.product_out_of_stock')],
    [{ limitSaleCart: 1 }, translate('errors.product_exceeds_sale_limit', { limit: 1 })],
  ])('"add to cart" stops at %j', async (patch, refusal) => {
    // List entries know the `modelId`, while the sandbox changes a product by its `id`.
    const product = products().find(({ modelId }) => modelId === items[0]!.modelId)!;
    sandbox.do({ action: 'changeProduct', id: product.id, patch });
    await open();
    await choose(0, 'Adicionar ao carrinho');
    await expectMessage('Item adicionado ao carrinho com sucesso', 'success');
    await choose(0, 'Adicionar ao carrinho');
    await expectMessage(refusal, 'danger');
    // The second press is refused without a request: the limit of 1 is already reached by what the
    // first one added.
    expect(sent('AddOrUpdateCartItem')).toHaveLength(1);
  });
});

describe('a club list', () => {
  const { id, name, items } = clubLists[1]!;
  const open = () => renderScreen('club_shopping_list_details', { as, params: { id } });
  const saves = () => sent('UpdateClubShoppingList');
  // Returns the field so that a test can send it further events, such as the blur that follows the
  // return key.
  const type = async (text: string) => {
    const field = await screen.findByTestId('inputShoppingListItemName');
    await fireEvent.changeText(field, text);
    await fireEvent(field, 'submitEditing');
    return field;
  };

  test('cannot be edited before it has loaded', async () => {
    sandbox.plan({ operation: 'ClubShoppingList', outcome: 'error' });
    await open();
    await screen.findByText('Tentar novamente');
    expect(screen.queryByText('Adicionar item')).toBeNull();
    await press('Tentar novamente');
    await screen.findByText(name);
  });

  test.each([
    ['loads by itself', 0],
    ['can be retried while its own retry hangs', 9000],
  ])('whose response was lost %s', async (_, ms) => {
    shortenRetryDelays();
    // Five lost responses, then one delayed by `ms`. With 0 the sixth request, the screen's own
    // retry, loads the list. With 9000 it outlasts the 3000 ms allowed below, so only the
    // shopper's press can load it, which works because that retry runs outside the queue.
    sandbox.plan({ operation: 'ClubShoppingList', outcome: 'status', status: 502, times: 5 });
    sandbox.plan({ operation: 'ClubShoppingList', outcome: 'delay', ms });
    await open();
    await screen.findByText('Tentar novamente');
    await waitFor(() => expect(sent('ClubShoppingList').length).toBeGreaterThan(5));
    if (ms) await press('Tentar novamente');
    await screen.findByText(name, {}, { timeout: 3000 });
  });

  test('the return key and leaving the field add an item once, in capitals; it can be ticked at once', async () => {
    await open();
    await press('Adicionar item');
    // Blank text adds nothing, and the field stays open for the next attempt.
    await type('  ');
    // The back end removes the space.
    await fireEvent(await type('gelo '), 'blur');
    await screen.findByText('GELO');
    // The new item comes last, so its row index equals the old number of items.
    await tick(items.length);
    await waitFor(() => expect(saves()).toHaveLength(1));
    // The tick was made on the item as typed, but is applied to the fetched one. Names are
    // compared with `isSameText`, so the one without the space is found and its spelling is saved.
    expect(saves()[0]!.items.at(-1)).toEqual({ name: 'GELO', checked: true });
    expect(sent('AddItemToClubShoppingLists')).toEqual([{ clubShoppingListIds: [id], name: 'GELO ' }]);
    expect(screen.queryByTestId('inputShoppingListItemName')).toBeNull();
  });

  test('on Android, a new item gets its capitals when it is added, not while the keyboard composes it', async () => {
    const system = jest.replaceProperty(device, 'os', 'android');
    await open();
    await press('Adicionar item');
    const field = await screen.findByTestId('inputShoppingListItemName');
    await fireEvent.changeText(field, 'gelo');
    // The text stays as typed until it's submitted, since changing it would disturb the keyboard's
    // composition.
    expect(field).toHaveDisplayValue('gelo');
    await fireEvent(field, 'submitEditing');
    await screen.findByText('GELO');
    system.restore();
  });

  test.each(['error', 'cut'] as const)(
    'an item whose addition has failed is sent with the next one: %s',
    async (outcome) => {
      await open();
      await press('Adicionar item');
      sandbox.plan({ operation: 'AddItemToClubShoppingLists', outcome });
      await type('gelo');
      await expectMessage(unexpectedError, 'warning');
      await type('limão');
      const added = ['GELO', 'LIMÃO'].map((name) => ({ name, checked: false }));
      // The failed addition is still the first unsaved edit, so "LIMÃO" isn't sent alone: the list
      // is fetched and saved with both. If the lost "GELO" did arrive, the fetched list has one
      // more than the shopper saw, and the edit leaves it at one.
      await waitFor(() =>
        expect(saves()).toEqual([{ updateClubShoppingListId: id, name, items: [...items, ...added] }]),
      );
    },
  );

  test('a double press removes one item, not the next one too', async () => {
    await open();
    await pressTwice('Remover CARVÃO');
    await waitForIdle();
    // Both presses refer to the one CARVÃO that was seen. After the first, none is left, which is
    // fewer than seen, so the second changes nothing.
    expect(saves().at(-1)?.items).toEqual(items.filter(({ name }) => name !== 'CARVÃO'));
  });

  test('a slow save is overtaken neither by the next one nor by reopening the list', async () => {
    await open();
    sandbox.plan({ operation: 'UpdateClubShoppingList', outcome: 'delay', ms: 1000 });
    await tick(0);
    await press('Remover CARVÃO');
    await goBack();
    // Reopening fetches through the queue of the same list id, so it waits for the slow save. A
    // fetch that went ahead would bring back CARVÃO and the unticked row.
    await goTo('club_shopping_list_details', { id });
    expect(await row(0)).toBeChecked();
    expect(screen.queryByText('CARVÃO')).toBeNull();
  });

  test('a return shows what another phone has added meanwhile, and a tick keeps it', async () => {
    await open();
    await row(0);
    const { send } = await logIn(sandbox, as);
    await send(`mutation { addItemToClubShoppingLists(clubShoppingListIds: ["${id}"], name: "GELO") { success } }`);
    await returnToApp();
    await screen.findByText('GELO');
    await tick(0);
    // A save is preceded by a fetch, and the tick is applied to the result, so an item added
    // elsewhere is sent along.
    await waitFor(() => expect(saves()[0]?.items).toContainEqual({ name: 'GELO', checked: false }));
  });

  describe('that another phone changes at the same time', () => {
    const item = (name: string, checked = false) => ({ name, checked });
    const saveOnOtherPhone = async (...items: ReturnType<typeof item>[]) => {
      const { send } = await logIn(sandbox, as);
      await send(UPDATE_CLUB_SHOPPING_LIST_MUTATION, { updateClubShoppingListId: id, name, items });
    };
    // Asks the back end and not the screen, until the items match in order as well as in content.
    const expectOnOtherPhone = async (...items: ReturnType<typeof item>[]) => {
      const { send } = await logIn(sandbox, as);
      const query = `{ clubShoppingList(id: "${id}") { items { name checked } } }`;
      await waitFor(async () => expect((await send(query)).data.clubShoppingList.items).toEqual(items));
    };

    test.each([false, true])('a tick keeps those changes; right after a return: %s', async (isAfterReturn) => {
      await saveOnOtherPhone(item('PÃO'), item('OVOS'), item('MAÇÃ'));
      await open();
      await row(2);
      // PÃO is removed, OVOS ticked and LEITE added, so MAÇÃ moves from index 2 to 1.
      await saveOnOtherPhone(item('OVOS', true), item('MAÇÃ'), item('LEITE'));
      if (isAfterReturn) {
        // Holds the refetch back, so the tick below is made on rows that are already out of date.
        sandbox.plan({ operation: 'ClubShoppingList', outcome: 'delay', ms: 500 });
        await returnToApp();
      }
      // Meant for MAÇÃ, the third row as shown. Saved by index, it would tick LEITE instead.
      await tick(2);
      await expectOnOtherPhone(item('OVOS', true), item('MAÇÃ', true), item('LEITE'));
    });

    test('a double press removes one of two items with the same name', async () => {
      await saveOnOtherPhone(item('OVOS', true), item('PÃO'), item('OVOS'));
      await open();
      await row(2);
      await saveOnOtherPhone(item('OVOS', true), item('OVOS'), item('LEITE'));
      // Both taps mean the first of two OVOS. The first tap removes the ticked one, wherever it is
      // now. The second finds one where two were seen, so the unticked OVOS stays.
      await tap(screen.getAllByRole('button', { name: 'Remover OVOS' })[0]!, 2);
      await expectOnOtherPhone(item('OVOS'), item('LEITE'));
    });

    test('a tick that gets lost twice is saved again together with those changes', async () => {
      await saveOnOtherPhone(item('OVOS'));
      await open();
      await row(0);
      // The other phone puts PÃO in front after the first loss. Each repeat fetches the list
      // again, so the tick follows OVOS from index 0 to 1.
      loseNext('UpdateClubShoppingList', () => saveOnOtherPhone(item('PÃO'), item('OVOS')));
      await tick(0);
      await expectOnOtherPhone(item('PÃO'), item('OVOS', true));
      expect(messages()).toEqual([]);
    });

    test('a tick is not saved over a list that could not be fetched, but when the screen closes', async () => {
      await saveOnOtherPhone(item('OVOS'));
      await open();
      await row(0);
      await saveOnOtherPhone(item('PÃO'), item('OVOS'));
      // Without the fetched list a save would erase PÃO, so the tick is only reported as failed
      // and stays among the unsaved edits.
      sandbox.plan({ operation: 'ClubShoppingList', outcome: 'error' });
      await tick(0);
      await expectMessage(unexpectedError, 'warning');
      // Leaving queues one more write. It fetches the list, now with PÃO, and applies the tick
      // that was kept.
      await goBack();
      await expectOnOtherPhone(item('PÃO'), item('OVOS', true));
    });
  });

  test.each([
    ['the next shopper', () => logInOnScreen('bruno@example.com')],
    ['a guest', () => goBack()],
  ])('unsaved changes of an ended session are neither sent for %s nor reported to them', async (_, continueAs) => {
    await open();
    await press('Adicionar item');
    // The text is typed but not submitted, so an unsent item is pending in addition to the tick.
    await fireEvent.changeText(await screen.findByTestId('inputShoppingListItemName'), 'GELO');
    sandbox.do({ action: 'endSessions' });
    await tick(0);
    await waitFor(() => expect(currentRoute()?.name).toBe('auth'));
    await continueAs();
    await waitForIdle();
    // A queued write checks that the same shopper is still logged in when its turn comes. That
    // fails for Bruno and for a guest, so neither the edit nor a warning about it gets out.
    expect([saves(), sent('AddItemToClubShoppingLists')]).toEqual([[], []]);
    expect(messages()).toEqual([]);
    expect(screen.queryByRole('heading', { name: 'Login necessário' })).toBeNull();
  });

  test('what was being typed when the session ended is not added for the next shopper', async () => {
    await open();
    await press('Adicionar item');
    // Leaving the field also adds the item, so text still in it could be sent when the session's
    // end closes the screen.
    await fireEvent.changeText(await screen.findByTestId('inputShoppingListItemName'), 'GELO');
    await endSession();
    await logInOnScreen('bruno@example.com');
    await waitForIdle();
    expect([sent('AddItemToClubShoppingLists'), messages()]).toEqual([[], []]);
  });
});
