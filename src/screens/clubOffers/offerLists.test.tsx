/*
 * Tests the offer list screens against the sandbox back end: club offers, favourites, campaigns
 * and activated offers. Many checks read the requests that were sent, since these show which
 * department, filter, page or campaign the screen really asked for. Outcomes planned before an
 * action make a following request fail, answer late or come back empty. Refreshing and scrolling
 * call the handlers of the grid directly.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import {
  currentRoute,
  goBack,
  goTo,
  press,
  renderScreen,
  sandbox,
  sent,
  stackedRoutes,
  waitForIdle,
} from '@/testing/app';
import { tracked } from '@/testing/events';
import { pressOption, submit } from '@/testing/search';

const as = 'ana@example.com';
const requests = () => sent('AppSales');
/**
 * For a signed-in user the screen also requests exclusive offers, so the last request of all may
 * not be the club's.
 */
const lastClubRequest = () => requests().findLast(({ personalized }) => !personalized);
const grid = () => screen.getByTestId('offerGrid');
/**
 * `void` drops the handler's promise, so `act` does not wait for the refresh to finish; the tests
 * wait for its effects themselves.
 */
const pullToRefresh = () => act(async () => void grid().props.refreshControl.props.onRefresh());
const scrollToEnd = () => act(async () => void grid().props.onEndReached());

// Without the unit, the back end would return the offers of all of them.
afterEach(() => {
  // Comparing with an exact set of one unit also fails if a request lacks the unit, or if a test
  // sends no request at all.
  const units = ['AppSales', 'GetDepartments'].flatMap(sent).map(({ unit }) => unit);
  expect(new Set(units)).toEqual(new Set(['0041']));
});

describe('the club offers', () => {
  test('the selector shows the selected department, even after a search and a failed refresh', async () => {
    await renderScreen('club_offers', { as });
    await screen.findByRole('radio', { name: 'Ofertas Especiais' });
    await pressOption('tab', 'Bebidas');
    await waitFor(() => expect(lastClubRequest()?.departmentId).toEqual(expect.any(String)));
    const { departmentId } = lastClubRequest()!;
    expect(lastClubRequest()).not.toHaveProperty('isFlash');
    // The array has to match in length too: one exclusive request, without a department, although
    // a department was chosen for the club.
    expect(requests().filter(({ personalized }) => personalized)).toMatchObject([{ departmentId: null }]);

    await submit('suco');
    // A search covers all departments and hides their tabs; clearing it brings back the department
    // chosen before.
    await waitFor(() => expect(lastClubRequest()).toMatchObject({ search: 'suco', departmentId: null }));
    expect(screen.queryByRole('tab', { name: 'Bebidas' })).toBeNull();
    await submit('');
    await waitFor(() => expect(lastClubRequest()).toMatchObject({ search: '', departmentId }));
    await screen.findByText(/Resultados encontrados/);
    sandbox.plan({ operation: 'GetDepartments', outcome: 'error' });
    await pullToRefresh();
    // The refresh must have sent its department requests before the tab is checked, or the check
    // would see the state before the failure.
    await waitFor(() => expect(sent('GetDepartments')).toHaveLength(4));
    expect(await screen.findByRole('tab', { name: 'Bebidas' })).toBeSelected();
  });

  test('a guest gets the club tab; a refresh requests nothing exclusive, and ends even if it fails', async () => {
    // Nobody is signed in here, so the requested exclusive tab has to give way to the club.
    await renderScreen('club_offers', { params: { type: 'personalized' } });
    await screen.findByText(/Resultados encontrados/);
    expect(screen.queryByText('Ofertas Especiais')).toBeNull();
    sandbox.plan({ operation: 'AppSales', outcome: 'error' });
    await pullToRefresh();
    await waitFor(() => expect(sent('GetDepartments')).toHaveLength(2));
    await waitFor(() => expect(grid().props.refreshControl.props.refreshing).toBe(false));
    expect(requests().map(({ personalized }) => personalized)).toEqual([false, false]);
  });

  test('a failed exclusive tab offers a retry, and the tab selector stays', async () => {
    // A response without the list counts as an error.
    for (const outcome of ['error', 'empty'] as const) sandbox.plan({ operation: 'AppSales', outcome });
    await renderScreen('club_offers', { as, params: { type: 'personalized' } });
    await fireEvent.press(await screen.findByTestId('tryAgain'));
    expect(screen.getByRole('radio', { name: 'Ofertas Especiais' })).toBeChecked();
    await screen.findByText(/Resultados encontrados/);
    expect(requests().at(-1)).toMatchObject({ personalized: true });
  });

  test('a retry refetches everything that failed', async () => {
    // Each operation fails twice; the retry waits until two department requests are out, so that
    // the planned failures do not hit it.
    for (const operation of ['AppSales', 'GetDepartments']) sandbox.plan({ operation, outcome: 'error', times: 2 });
    await renderScreen('club_offers', { as });
    await waitFor(() => expect(sent('GetDepartments')).toHaveLength(2));
    await fireEvent.press(await screen.findByTestId('tryAgain'));
    await screen.findByRole('tab', { name: 'Bebidas' });
    await screen.findByRole('radio', { name: 'Ofertas Especiais' });
  });

  test('reopened for flash offers, the screen starts with that filter; clearing it is tracked too', async () => {
    await renderScreen('club_offers');
    await screen.findByText(/Resultados encontrados/);
    await goTo('club_offers', { flash: true });
    // Opening for flash offers also changes the order: those that end first come first.
    await waitFor(() => expect(lastClubRequest()).toMatchObject({ isFlash: true, sortBy: 'END_TIME_ASC' }));
    await press(/há filtros ativos/);
    await press('Limpar');
    await waitFor(() => expect(lastClubRequest()).not.toHaveProperty('isFlash'));
    // Exactly one event: clearing is tracked with an empty filter text, while the filter set by
    // navigation is not.
    expect(tracked('Filters applied')).toMatchObject([{ filters: '', sortBy: 'RELEVANCE' }]);
  });
});

describe('the favourites', () => {
  test('a search is tracked once, even if a favourite changes', async () => {
    await renderScreen('favorites', { as });
    await screen.findByText(/Resultados encontrados/);
    await submit(' a ');
    await waitFor(() => expect(tracked('Search')).toMatchObject([{ searched: 'a' }]));
    await fireEvent.press((await screen.findAllByRole('button', { name: 'Desfavoritar' }))[0]!);
    await screen.findByRole('button', { name: 'Favoritar' });
    await waitFor(() => expect(sent('UpdateFavoriteStatus')).toHaveLength(1));
    expect(tracked('Search')).toHaveLength(1);
  });

  test('a failure can be retried; returning from the offers refetches the list', async () => {
    sandbox.plan({ operation: 'AppSales', outcome: 'error' });
    await renderScreen('favorites', { as: 'bruno@example.com' });
    await fireEvent.press(await screen.findByTestId('tryAgain'));
    await press('Ofertas Gerais');
    await screen.findAllByRole('button', { name: 'Favoritar' });
    await goBack();
    // The three are the failed request, the retry and the one made on return.
    await waitFor(() => expect(requests().filter(({ favorited }) => favorited)).toHaveLength(3));
    expect(screen.queryByText('Você está na área de Favoritos!')).toBeNull();
  });

  test('until its end date, the announcement shows on each visit, unless it was dismissed for good', async () => {
    // Holds the clock at a moment when the announcement still runs; restoring it at the end gives
    // later tests the real time.
    const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.parse('2025-02-09T23:00:00Z'));
    await renderScreen('favorites', { as });
    await screen.findByText('Você está na área de Favoritos!');
    // The order matters: the first button closes the announcement for one visit, so the second can
    // be found on the next one and dismisses it for good.
    for (const button of ['Continuar em favoritos', 'Não me mostrar mais o aviso']) {
      await press(button);
      await goBack();
      await goTo('favorites');
    }
    await screen.findByText(/Resultados encontrados/);
    expect(screen.queryByText('Você está na área de Favoritos!')).toBeNull();
    clock.mockRestore();
  });
});

describe('a campaign', () => {
  test.each([
    ['without offers', 'campaign-0', false],
    ['that fails', 'campaign-3', true],
  ])('%s is replaced by the general offers', async (_, campaignId, fails) => {
    if (fails) sandbox.plan({ operation: 'AppSales', outcome: 'error' });
    await renderScreen('offers_schedule', { params: { campaignId } });
    // The general offers replace the campaign in the stack, so Back does not lead to it again.
    await waitFor(() => expect(stackedRoutes()).toEqual(['more', 'club_offers']));
  });

  test('a further page that fails is fetched again, and the list stays', async () => {
    sandbox.do({ action: 'themeAllOffers', theme: 'cleaning' });
    await renderScreen('offers_schedule', { params: { campaignId: 'campaign-7' } });
    await screen.findByText(/resultados de ofertas/);
    sandbox.plan({ operation: 'AppSales', outcome: 'error' });
    // Each attempt scrolls again. The first request for page 2 fails; a later scroll must request
    // page 2 once more, not page 3.
    await waitFor(async () => {
      await scrollToEnd();
      expect(requests().map(({ page }) => page)).toEqual([1, 2, 2]);
    });
    expect(stackedRoutes()).toEqual(['more', 'offers_schedule']);
  });

  test('a small one is followed by related offers, until it is searched or filtered', async () => {
    await renderScreen('offers_schedule', { params: { campaignId: 'campaign-3' } });
    await screen.findByText('3 resultados de ofertas');
    await waitFor(() => expect(requests().at(-1)).toMatchObject({ relatedCampaignId: 'campaign-3', pageSize: 4 }));

    await press('Filtrar e ordenar');
    await pressOption('checkbox', 'Relâmpago');
    await press('Aplicar');
    // With a filter, the latest request is for the campaign itself again, not for related offers.
    await waitFor(() => expect(requests().at(-1)).toMatchObject({ campaignId: 'campaign-3', isFlash: true }));
    await fireEvent.changeText(screen.getByTestId('search'), 'xyzzy');
    await waitFor(() => expect(requests().at(-1)).toMatchObject({ search: 'xyzzy' }));
    // A search without results gets its own message; unlike a campaign without offers, it does not
    // switch to the general ones.
    await screen.findByText('Não achamos este produto na campanha');
    expect(currentRoute()?.name).toBe('offers_schedule');
  });
});

describe('a favourite and an activation show at once, and older responses do not undo them', () => {
  // The sandbox refuses to activate the first offer.
  const heart = () => screen.getAllByTestId('favoriteTag')[1]!;
  const activateButton = () => screen.getAllByTestId('activateOffer_button')[1]!;
  const expectChanged = () => {
    expect(heart()).toHaveAccessibleName('Desfavoritar');
    expect(activateButton()).toHaveAccessibleName(/^Ativado \d/);
  };

  // Combines two kinds of request with a late and a failing answer, as either could restore old
  // data.
  test.each([
    ['the request for a further page', scrollToEnd, 'late'],
    ['a failing request for a further page', scrollToEnd, 'error'],
    ['a refresh', pullToRefresh, 'late'],
    ['a failing refresh', pullToRefresh, 'error'],
  ] as const)('during %s', async (_, request, outcome) => {
    await renderScreen('offers_activated', { as, params: { type: 'activatable' } });
    await screen.findAllByText('Ativar desconto');
    await waitForIdle();
    const before = requests().length;
    sandbox.plan({ operation: 'AppSales', outcome, ms: 1000 });
    await request();
    await waitFor(() => expect(requests()).toHaveLength(before + 1));

    await fireEvent.press(heart());
    await fireEvent.press(activateButton());
    // 100 ms is well short of the planned 1000 ms, so the changes must show before a late answer.
    await new Promise((resolve) => setTimeout(resolve, 100));
    expectChanged();
    await waitFor(() => expect(sent('UpdateFavoriteStatus')).toHaveLength(1));
    // With the 100 ms above, this makes at least 1300 ms since the presses, so an answer held for
    // 1000 ms has come in.
    await new Promise((resolve) => setTimeout(resolve, 1200));
    expectChanged();
  });
});
