/*
 * Runs the raffle screens as a shopper would use them, against a sandbox in place of the back end.
 * A test plans how an operation will fail, opens a screen as a guest or as the account in `ana`,
 * presses what is on it, and then checks the texts, the routes or the requests that were sent.
 * Plans have to be made before the action that sends the request. The cases centre on failed
 * loads, the terms, logins and the way back.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { ACCEPT_RAFFLE_OPTIN_MUTATION, ME_QUERY } from '@/api';
import { cacheAccess } from '@/client/cache';
import { writeTokens } from '@/client/tokens';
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
  stackedRoutes,
  waitForIdle,
} from '@/testing/app';
import { fetchLogin } from '@/testing/logIn';
import { tap } from '@/testing/interactions';
import { sandboxClient } from '../../../sandbox/client';

const ana = { as: 'ana@example.com' };

test('a list that failed to load is not shown as empty, and a failed refresh keeps its content', async () => {
  // A plan is used up by one request: after a single `fail()` the first load fails and the retry
  // gets through. That's why it is called again before the refresh.
  const fail = () => sandbox.plan({ operation: 'GetRecentAndOngoingRaffles', outcome: 'error' });
  fail();
  await renderScreen('raffle');
  await press('Tentar novamente');
  await screen.findByText('COZINHA DOS SONHOS');

  fail();
  // Read anew at each call, because the props of an earlier render would keep the old `refreshing`
  // value.
  const refreshControl = () => screen.getByTestId('raffles').props.refreshControl.props;
  await act(async () => refreshControl().onRefresh());
  // The three requests are the failed load, the retry and the failed refresh. Waiting for
  // `refreshing` to be false as well makes sure that the refresh is over before the content is
  // checked.
  await waitFor(() =>
    expect([sent('GetRecentAndOngoingRaffles').length, refreshControl().refreshing]).toEqual([3, false]),
  );
  expect(screen.getByText('COZINHA DOS SONHOS')).toBeOnTheScreen();
});

test('rejecting the terms closes the raffle, accepting them keeps it open', async () => {
  const openRaffleAndTap = async (testID: string) => {
    await goTo('raffle_detail', { id: 'raffle-2' });
    const terms = await screen.findByTestId('termsFlatListScroll');
    // The test renderer measures nothing, so the sizes are sent by hand. The content is 200 high
    // in a view of 400, so there is nothing to scroll, and the buttons have to work without a
    // scroll event.
    await fireEvent(terms, 'layout', { nativeEvent: { layout: { height: 400 } } });
    await fireEvent(terms, 'contentSizeChange', 300, 200);
    // A double press counts once.
    await tap(await screen.findByTestId(testID), 2);
  };
  await renderScreen('raffle', ana);
  await openRaffleAndTap('termsReject');
  // Only the raffle itself is gone. If the second tap counted, the list below it could be closed
  // too.
  expect(stackedRoutes()).toEqual(['more', 'raffle']);

  sandbox.plan({ operation: 'AcceptRaffleOptin', outcome: 'empty' });
  await openRaffleAndTap('termsReadAndAgree');
  // The list must equal one entry, so a second request from the double tap would fail here.
  await waitFor(() => expect(sent('AcceptRaffleOptin')).toEqual([{ raffleId: 'raffle-2', imei: expect.any(String) }]));
  await waitForIdle();
  expect(messages()).toEqual([]);
  expect(currentRoute()?.name).toBe('raffle_detail');
});

test('Back returns to the main view first; numbers that failed to load are not shown as "none"', async () => {
  sandbox.plan({ operation: 'GetUserLuckyNumber', outcome: 'error' });
  await renderScreen('raffle_detail', { ...ana, params: { id: 'raffle-1' } });
  await press('MEUS CUPONS');
  await press('Tentar novamente');
  await screen.findByText(/^Você possui/);

  // Calls the handler of the header's button directly. The first call leaves the coupons for the
  // main view, which the press on the prize then relies on; the second one leaves the raffle.
  const back = () => act(async () => screen.getByTestId('backButton').props.onClick());
  await back();
  await press(/R\$ 500,00/);
  await screen.findByText(/Você foi o sorteado/);
  await back();
  expect(currentRoute()?.name).toBe('more');
});

test('a guest is asked to log in for a result, but not to accept the terms', async () => {
  await renderScreen('raffle_detail', { params: { id: 'raffle-2' } });
  await screen.findByText('COZINHA DOS SONHOS');
  // Checked after the title has appeared, since the terms would be absent during loading anyway.
  expect(screen.queryByTestId('termsFlatListScroll')).toBeNull();
  await goBack();
  await goTo('raffle_detail', { id: 'raffle-1' });
  await press(/R\$ 500,00/);
  expect(currentRoute()).toMatchObject({ name: 'auth', params: { redirecting: true } });
});

test.each([
  ['https://example.com/rules.pdf', [{ source: { uri: 'https://example.com/rules.pdf' }, trustAllCerts: false }]],
  ['file:///data/secrets', []],
  ['javascript:alert(1)//https://', []],
])('the viewer gets %s only if it is a web URL, and checks the certificate', async (url, viewers) => {
  await renderScreen('raffle_rules_web_view', { params: { url } });
  expect(screen.container.queryAll(({ type }) => type === 'Pdf').map(({ props }) => props)).toMatchObject(viewers);
});

test('rules that failed to show are downloaded again, not read from the cache', async () => {
  await renderScreen('raffle_rules_web_view', { params: { url: 'https://sorteio.example/kept.pdf' } });
  // Looked up at each call, because the retry replaces the viewer by a new one.
  const viewer = () => screen.container.queryAll(({ type }) => type === 'Pdf')[0]!.props;
  expect(viewer().source.cache).toBe(true);
  await act(async () => viewer().onError());
  await press('Tentar novamente');
  expect(viewer().source.cache).toBe(false);
});

test('no result is shown while the shopper’s record is missing', async () => {
  sandbox.plan({ operation: 'Me', outcome: 'error' });
  await renderScreen('raffle_detail', { ...ana, params: { id: 'raffle-1' } });
  // Without the shopper's record there is no document to compare with the winners', and such a
  // comparison ends in "lose". A winner would be told the wrong result, so a warning is expected
  // instead.
  await press(/R\$ 500,00/);
  await expectMessage('Um erro inesperado aconteceu, por favor tente novamente mais tarde', 'warning');
  expect(screen.queryByText(/Não foi desta vez/)).toBeNull();

  // The second press has to wait until the record has reached the cache; before that it would only
  // bring the warning again.
  await waitFor(() => expect(cacheAccess.readQuery(ME_QUERY)?.me).toBeTruthy());
  await press(/R\$ 500,00/);
  expect(await screen.findByText(/Você foi o sorteado/)).toBeOnTheScreen();
});

test('a raffle that is opened over another starts with its main view', async () => {
  await renderScreen('raffle_detail', { ...ana, params: { id: 'raffle-3' } });
  await press('PRODUTOS VIGENTES');
  await goTo('raffle_detail', { id: 'raffle-1' });
  expect(await screen.findByText('ANIVERSÁRIO MERCADO VILA')).toBeOnTheScreen();
});

test.each([true, false])(
  'after a login in the raffle, its terms show unless they were accepted before: %s',
  async (accepted) => {
    // Gets the tokens without logging the app in, so the raffle still opens for a guest. The
    // acceptance is sent with another phone's `imei`, which shows that it counts for the shopper
    // and not for the device.
    const [token, refreshToken] = await fetchLogin(ana.as);
    const send = sandboxClient(sandbox, token);
    if (accepted) await send(ACCEPT_RAFFLE_OPTIN_MUTATION, { raffleId: 'raffle-2', imei: 'another phone' });
    await renderScreen('raffle_detail', { params: { id: 'raffle-2' } });
    await press('MEUS CUPONS');
    await act(async () => writeTokens({ token, refreshToken }));

    // The numbers appear only after the login has taken effect, so the terms aren't counted too
    // early. Hidden elements are included because the terms may cover the numbers.
    await screen.findByText(/^(Você possui|No momento, você não possui)/, { includeHiddenElements: true });
    await waitFor(() => expect(screen.queryAllByTestId('termsFlatListScroll')).toHaveLength(accepted ? 0 : 1));
  },
);
