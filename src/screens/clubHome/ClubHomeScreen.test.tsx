/*
 * Renders the club's home, or only its offers, against the sandbox's back end, and checks what the
 * shopper sees, where navigation ends and which requests were sent. A test plans failures or
 * changes the retailer's data through `sandbox` before the request or the render that they should
 * affect. Texts are matched in Portuguese, as the shopper reads them.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Profiler } from 'react';
import {
  currentRoute,
  press,
  renderInScreen,
  renderScreen,
  sandbox,
  sent,
  stackedRoutes,
  waitForIdle,
} from '@/testing/app';
import { pressTwice } from '@/testing/interactions';
import { flagIds, retailerState } from '../../../sandbox/data/retailer';
import { OffersViewContainer } from './offersBoard/OffersViewContainer';

const findOffers = () => screen.findByRole('heading', { name: 'Ofertas do Clube' });

test('the offers are those of the selected unit, and a failed refresh keeps them', async () => {
  await renderScreen('club_home', { as: 'ana@example.com' });
  await findOffers();
  await waitForIdle();
  // Counted once the screen is idle, so that requests of the first load can't be mistaken for
  // those of the refresh.
  const before = sent('AppSalesHome').length;
  // The set reduces all requests to their distinct units: a single one for another unit, or
  // without a unit, would add a second member.
  const units = ['AppSalesHome', 'AppSales', 'ClubBanners'].flatMap(sent).map(({ unit }) => unit);
  expect(new Set(units)).toEqual(new Set(['0041']));
  // The refresh leads to four requests, and all must fail. With fewer planned errors a later
  // request could succeed, and the test would no longer cover a failed refresh.
  sandbox.plan({ operation: 'AppSalesHome', outcome: 'error', times: 4 });
  // Calls the handler that the screen passes in `refreshControl`, in place of a pull gesture.
  await act(async () => screen.getByTestId('clubHomeScreenScroll').props.refreshControl.props.onRefresh());
  await waitFor(() => expect(sent('AppSalesHome')).toHaveLength(before + 4));
  await waitForIdle();
  expect(screen.queryByTestId('tryAgain')).toBeNull();
  await findOffers();
});

test('a response without the offers counts as a failure, and the retry never shows the club as empty', async () => {
  sandbox.plan({ operation: 'AppSalesHome', outcome: 'empty', times: 3 });
  let isRetrying = false;
  let wasEmpty = false;
  // The profiler calls this at each commit of the board, so it also notices an empty state that
  // shows only briefly. A check after `findOffers` would come too late for that.
  const checkForEmptyState = () => {
    if (isRetrying && screen.queryByText('Sem ofertas disponíveis no momento')) wasEmpty = true;
  };
  await renderInScreen(
    <Profiler id="board" onRender={checkForEmptyState}>
      <OffersViewContainer />
    </Profiler>,
    { at: 'club_home' },
  );
  await screen.findByText('Tentar novamente');
  // Set just before the press, so that only what renders from the retry on is checked.
  isRetrying = true;
  await press('Tentar novamente');
  await findOffers();
  expect(wasEmpty).toBe(false);
});

test('a double tap opens the store selection once', async () => {
  await renderScreen('club_home');
  await pressTwice(/^Sua loja/);
  // If both taps navigated, `select_store_new` would be on the stack twice.
  await waitFor(() => expect(stackedRoutes()).toEqual(['tab_menu', 'select_store_new']));
});

test('choosing a flag on a tab opens the club’s home', async () => {
  const button = retailerState().menuButtons.find(({ club }) => club)!;
  // Leaves a single button in the menu, a copy of the club's one whose id and link lead to the
  // store selection. The id is also part of the tab's test id below.
  sandbox.do({ action: 'setMenuButtons', buttons: [{ ...button, id: 'select_store_new', link: 'select_store_new' }] });
  await renderScreen('club_home', { flag: flagIds.emporium, unit: 'u-306', store: null });
  await fireEvent.press(await screen.findByTestId('bottomTabButton_select_store_new'));
  await fireEvent.press(await screen.findByTestId('button_select_flag'));
  await waitFor(() => expect(currentRoute()?.name).toBe('tab_club_home'));
});

test('a banner without a picture says so', async () => {
  sandbox.plan({ operation: 'ClubBanners', outcome: 'bare' });
  await renderScreen('club_home');
  expect(await screen.findAllByText('Imagem não encontrada')).not.toEqual([]);
});

test('a shortcut without a translation shows the back end’s title', async () => {
  const buttons = retailerState().menuButtons.map((button) => ({ ...button, buttonType: 'SHORTCUT' }));
  sandbox.do({ action: 'setMenuButtons', buttons });
  await renderScreen('club_home');
  await screen.findByRole('button', { name: 'Meus pontos' });
  // Translation keys of components start with `component.`, so such a text would be a key shown in
  // place of the title.
  expect(screen.queryByText(/^component\./)).toBeNull();
});
