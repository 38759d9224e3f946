/*
 * Runs whole screens against the sandbox to check that a request that failed can be made again
 * from the screen. Each test plans the outcome of a coming request, triggers it and then presses
 * the retry button. In the paging test, the page numbers that were sent show what was asked for
 * and how often.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { RouteName } from '@/hooks/routes';
import { press, renderScreen, sandbox, sent } from '@/testing/app';
import { listState } from '../../../sandbox/data/lists';

test.each<[RouteName, object, operation: string, row: string]>([
  ['club_offers', {}, 'AppSales', 'offerGrid'],
  ['search', { q: 'a' }, 'ProductsList', 'productList'],
  ['economizer', {}, 'EconomizometerPurchases', 'clubEconomizerList'],
  ['orders', {}, 'Orders', 'orderHistoryOpen_5824'],
  ['shopping_list_details', { id: listState().onlineLists[0]!.id }, 'ShoppingListDetails', 'select-0'],
])('"%s" offers a retry if the next page fails or comes without its record', async (route, params, operation, row) => {
  await renderScreen(route, { as: 'ana@example.com', params });
  // Leaves out the personalized requests, which would otherwise mix their pages with those of the
  // list.
  const pages = () => sent(operation).flatMap(({ page, personalized }) => (personalized ? [] : [page]));
  const element = await screen.findByTestId(row);
  await waitFor(() => expect(pages()).toEqual([1]));
  sandbox.plan({ operation, outcome: 'error' });
  // Sends the event again until page 2 is requested, because the screen may not react to the first
  // one yet.
  await waitFor(async () => {
    await fireEvent(element, 'endReached');
    expect(pages()).toEqual([1, 2]);
  });
  sandbox.plan({ operation, outcome: 'empty' });
  await press('Tentar novamente');
  await waitFor(() => expect(pages()).toEqual([1, 2, 2]));
  await press('Tentar novamente');
  // The answer without its record didn't count as a page, so the retry asks for page 2 once more,
  // not for page 3.
  await waitFor(() => expect(pages()).toEqual([1, 2, 2, 2]));
  await waitFor(() => expect(screen.queryByText('Tentar novamente')).toBeNull());
});

test('an empty list whose refresh fails offers a retry', async () => {
  await renderScreen('orders', { as: 'heitor@example.com' });
  await screen.findByText('Nenhuma compra realizada nessa loja');
  sandbox.plan({ operation: 'Orders', outcome: 'error' });
  // Finds the list by its refresh control, whose handler is then called directly in place of a
  // pull.
  const [list] = screen.container.queryAll(({ props }) => props.refreshControl);
  await act(async () => list!.props.refreshControl.props.onRefresh());
  await press('Tentar novamente');
  await screen.findByText('Nenhuma compra realizada nessa loja');
});
