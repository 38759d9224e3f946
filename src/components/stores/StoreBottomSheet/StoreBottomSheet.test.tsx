/*
 * Renders the open sheet with the sandbox's data and reads its rows by their test ids. With a
 * position, the first test checks the sorting and what a choice reports. Without one, the second
 * checks the original order and the way out of a failure.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { press, renderInScreen, sandbox } from '@/testing/app';
import { mockPosition } from '@/testing/places';
import { StoreBottomSheet } from './StoreBottomSheet';

/**
 * Queries anew at each call, as rows get reordered. It throws while there are none, which keeps
 * `waitFor` waiting.
 */
const rows = () => screen.getAllByTestId(/^selectUnitListStore_/);

test('the club’s units are sorted by distance, with one at 0 m last', async () => {
  mockPosition({ latitude: -22.3341, longitude: -47.6418 });
  const calls: string[] = [];
  await renderInScreen(
    <StoreBottomSheet isOpen isClub onChange={({ _id }) => calls.push(_id)} onClose={() => calls.push('closed')} />,
  );
  // A distance shows only once the position is known, so this waits for both the units and the
  // position.
  await waitFor(() => expect(rows()[0]).toHaveTextContent(/^3km/));
  expect(rows().at(-1)).toHaveTextContent(/^-kmMercado Vila Jardim das Acácias/);
  expect(screen.queryByText('Mercado Vila Depósito')).toBeNull();
  await press(/Jardim das Acácias/);
  // The choice is reported before the sheet closes.
  expect(calls).toEqual(['u-302', 'closed']);
});

test('without a position the stores with pickup keep their order; a failure can be retried', async () => {
  sandbox.plan({ operation: 'GetAllStores', outcome: 'error', times: 5 });
  await renderInScreen(<StoreBottomSheet isOpen onChange={() => {}} onClose={() => {}} />, { store: null });
  await screen.findByRole('button', { name: 'Tentar novamente' });
  sandbox.reset();
  await press('Tentar novamente');
  await waitFor(() => expect(rows()).toHaveLength(7));
  // The text starts with the name, as rows leave out the distance without a position.
  expect(rows()[0]).toHaveTextContent('Mercado Vila CentroRua das Palmeiras, 250, Centro, Santa Aurora - SP');
});
