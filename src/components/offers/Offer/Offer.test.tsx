/*
 * Tests the offer card within the app, against a sandbox back end whose next answer to an
 * operation can be delayed, dropped or made to fail. `offersMatching` and `start` put real query
 * results on the screen, and the tests then press buttons by their accessible names. They check
 * what is shown at once, what the cache holds after the answer, and which requests were sent.
 * `openMenu` adds the long press that the menu tests begin with.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { Share } from 'react-native';
import { useAppSalesQuery } from '@/api';
import { APP_SALE_DETAILS_QUERY } from '@/api/offers/AppSaleDetails';
import { cache, cacheAccess } from '@/client/cache';
import { currentRoute, expectMessage, goBack, renderInScreen, sandbox, sent } from '@/testing/app';
import { translate } from '@/translations';
import { Emitter } from '@/utils/emitter';
import { Offer } from './Offer';

/**
 * Shared by the tests, so a call made in one would still count in a later one unless mocks are
 * cleared between them.
 */
const onPress = jest.fn();

/** Returns a component that renders the offers whose names match. */
const offersMatching = (search: string, variables: object = {}) =>
  function Offers() {
    // `variables` comes last, so a test can add filters or override the page and the search.
    const { data } = useAppSalesQuery({ variables: { page: 1, pageSize: 10, search, ...variables } });
    return data?.appSales?.appSales.map((offer) => <Offer key={offer.id} item={offer} onPress={onPress} />);
  };

/**
 * Waits for the validity text of a card, as the offers come from a query. Without a username the
 * app runs as a guest.
 */
async function start(Offers: ReturnType<typeof offersMatching>, username?: string) {
  await renderInScreen(<Offers />, { as: username });
  await screen.findAllByText(/^Válido até/);
}
/**
 * `getByRole` throws unless exactly one button matches, so a test's search has to leave a single
 * offer with that button.
 */
const button = (name: string | RegExp) => screen.getByRole('button', { name });

const toActivate = { activatable: true };

test('an offer shows as activated before the back end has confirmed it, and no longer if it refuses', async () => {
  await start(offersMatching('manteiga', toActivate), 'ana@example.com');
  // The delay keeps the answer away long enough to see the button in its activated state first.
  sandbox.plan({ operation: 'ActivateSale', outcome: 'delay', ms: 100 });
  await fireEvent.press(button('Ativar desconto'));
  expect(button(/^Ativado \d\d\/\d\d às \d\d:\d\d$/)).toBeDisabled();
  expect(await screen.findByRole('button', { name: 'Ativar desconto' })).toBeEnabled();
  await expectMessage(translate('errors.unexpected'), 'danger');
  // A refusal is an answer, so the request isn't repeated, unlike the dropped response in the next
  // test.
  expect(sent('ActivateSale')).toHaveLength(1);
});

test('a confirmed activation stays, even if its first response was lost', async () => {
  await start(offersMatching('suco de laranja', toActivate), 'ana@example.com');
  sandbox.plan({ operation: 'ActivateSale', outcome: 'drop' });
  await fireEvent.press(button('Ativar desconto'));
  // A function, so that each try of `waitFor` reads the cache anew.
  const cachedOffer = () => cache.extract()[`AppSale:${sent('ActivateSale')[0]?.id}`];
  await waitFor(() => expect(cachedOffer()).toMatchObject({ activated: true }));
  // The lost request and its repetition.
  expect(sent('ActivateSale')).toHaveLength(2);
  expect(button(/^Ativado/)).toBeDisabled();
});

test('favouriting an offer also favourites the other offers of the same product, but not those of its group', async () => {
  await start(offersMatching(''), 'bruno@example.com');
  const offers = () => Object.values(cache.extract(true)).filter((record) => record?.__typename === 'AppSale');
  // The cached records are changed below so that `twin` shares the product and the group of
  // `first`, and `other` just the group.
  const [first, twin, other] = offers();
  const { sku, group_id } = first!;
  await act(async () => {
    cache.modify({ id: `AppSale:${twin!.id}`, fields: { sku: () => sku, group_id: () => group_id } });
    cache.modify({ id: `AppSale:${other!.id}`, fields: { group_id: () => group_id } });
  });
  const confirmedFavorites = () => offers().flatMap((offer) => (offer!.favorited ? offer!.id : []));
  // Presses the first heart that is still off. The first press turns on `first` and `twin`, so the
  // second one lands on `other`.
  const pressHeart = () => fireEvent.press(screen.getAllByRole('button', { name: 'Favoritar' })[0]!);
  await pressHeart();
  expect(screen.getAllByRole('button', { name: 'Desfavoritar' })).toHaveLength(2);
  await pressHeart();
  await waitFor(() => expect(confirmedFavorites()).toEqual([first!.id, twin!.id, other!.id]));
  // Three favourites from two requests: the twin needed none of its own.
  expect(sent('UpdateFavoriteStatus')).toHaveLength(2);
});

test('a guest is sent to the login', async () => {
  await start(offersMatching('manteiga', toActivate));
  // Going back after each button returns to the offers, so the second press starts from the same
  // screen.
  for (const name of ['Ativar desconto', 'Favoritar']) {
    await fireEvent.press(button(name));
    expect(currentRoute()).toMatchObject({ name: 'auth', params: { redirecting: true } });
    await goBack();
  }
  expect([...sent('ActivateSale'), ...sent('UpdateFavoriteStatus')]).toEqual([]);
});

/** Long-presses an offer and returns its menu. */
async function openMenu(name: RegExp) {
  // The card places its menu by `pageX` and `pageY`, so the event must carry them. The menu's code
  // loads lazily, and its request for the details shows that it has mounted.
  await fireEvent(button(name), 'longPress', { nativeEvent: { pageX: 10, pageY: 10 } });
  await waitFor(() => expect(sent('AppSaleDetails')).not.toEqual([]));
  // The card's touchable and the menu's layer both have the offer's name as label. The layer comes
  // later in the tree, so the last match is the menu.
  return within(screen.getAllByLabelText(name).at(-1)!);
}

/**
 * Undefined as long as the details aren't cached, which is why the test below waits for false, not
 * for something falsy.
 */
const isFavorite = (appSaleId: unknown) =>
  cacheAccess.readQuery(APP_SALE_DETAILS_QUERY, { variables: { appSaleId: String(appSaleId) } })?.appSale?.favorited;

test('quick taps on the heart toggle it each time and only send the last state; a failure reverts it', async () => {
  await start(offersMatching('queijo mu'), 'ana@example.com');
  const menu = await openMenu(/^queijo/i);
  const { appSaleId } = sent('AppSaleDetails')[0]!;
  await waitFor(() => expect(isFavorite(appSaleId)).toBe(false));
  await fireEvent.press(menu.getByRole('button', { name: 'Favoritar' }));
  // The state goes from off to on in the menu, then to off and on again by the heart. The menu has
  // closed by then, or `button` would find two matches.
  for (const name of ['Desfavoritar', 'Favoritar']) await fireEvent.press(button(name));
  expect(button('Desfavoritar')).toBeOnTheScreen();

  // The details have a record of their own in the cache.
  expect(isFavorite(appSaleId)).toBe(true);
  // Three taps, but a single request with the final state.
  await waitFor(() => expect(sent('UpdateFavoriteStatus').map(({ favorite }) => favorite)).toEqual([true]));

  // Planned after the first request has been sent, so that the failure hits the next one.
  sandbox.plan({ operation: 'UpdateFavoriteStatus', outcome: 'error' });
  await fireEvent.press(button('Desfavoritar'));
  expect(button('Favoritar')).toBeOnTheScreen();
  expect(await screen.findByRole('button', { name: 'Desfavoritar' })).toBeOnTheScreen();
  await expectMessage('Erro ao favoritar oferta, tente novamente.');
});

test('a long press opens the menu, not the details, and locks scrolling meanwhile', async () => {
  const events: string[] = [];
  for (const event of ['longPressActivated', 'longPressDeactivated'] as const)
    Emitter.on(event, () => events.push(event));
  await start(offersMatching('queijo mu'));
  const menu = await openMenu(/^queijo/i);
  expect(events).toEqual(['longPressActivated']);
  // The long press was fired without a release, so the lock holds until this event.
  await fireEvent(button(/^queijo/i), 'pressOut');
  expect(events).toEqual(['longPressActivated', 'longPressDeactivated']);
  expect(onPress).not.toHaveBeenCalled();

  const share = jest.spyOn(Share, 'share').mockResolvedValue({ action: 'dismissedAction' });
  // The share item ignores presses until the details have arrived.
  await waitFor(() => expect(menu.getByRole('button', { name: 'Compartilhar' })).not.toBeBusy());
  await fireEvent.press(menu.getByRole('button', { name: 'Compartilhar' }));
  const { appSaleId } = sent('AppSaleDetails')[0]!;
  expect(share).toHaveBeenCalledWith({
    message: expect.stringMatching(/^Olha esta oferta do clube: Queijo/),
    url: `https://demo.example.com/demo/offers/${appSaleId}`,
  });
  expect(screen.queryByText('Compartilhar')).toBeNull();
});

test('a personal offer can’t be shared, not even while its details are loading', async () => {
  const share = jest.spyOn(Share, 'share');
  // `spyOn` returns a spy that already exists, together with its calls, and the test before this
  // one shares an offer.
  share.mockClear();
  await start(offersMatching('açaí', { personalized: true }), 'ana@example.com');
  sandbox.plan({ operation: 'AppSaleDetails', outcome: 'delay', ms: 200 });
  const menu = await openMenu(/^açaí/i);
  const item = menu.getByRole('button', { name: 'Compartilhar' });
  // Pressed while busy: nothing happens and the menu stays open, so the same item can be pressed
  // again below.
  await fireEvent.press(item);
  await waitFor(() => expect(item).not.toBeBusy());
  await fireEvent.press(item);
  await expectMessage('Essa oferta é exclusiva para você e não pode ser compartilhada.');
  expect(share).not.toHaveBeenCalled();
});
