import { screen, waitFor } from '@testing-library/react-native';
import { press, renderPiece, sandbox } from '@/testing/app';
import { standAt } from '@/testing/places';
import { StoreBottomSheet } from './StoreBottomSheet';

const rows = () => screen.getAllByTestId(/^selectUnitListStore_/);

test('the club’s units come nearest first, one at the very spot last', async () => {
  standAt({ latitude: -22.3341, longitude: -47.6418 });
  const calls: string[] = [];
  await renderPiece(
    <StoreBottomSheet isOpen isClub onChange={({ _id }) => calls.push(_id)} onClose={() => calls.push('closed')} />,
  );
  await waitFor(() => expect(rows()[0]).toHaveTextContent(/^3km/));
  expect(rows().at(-1)).toHaveTextContent(/^-kmMercado Vila Jardim das Acácias/);
  expect(screen.queryByText('Mercado Vila Depósito')).toBeNull();
  await press(/Jardim das Acácias/);
  expect(calls).toEqual(['u-302', 'closed']);
});

test('without a position the stores with pickup keep their order; a failure can be tried again', async () => {
  sandbox.plan({ operation: 'GetAllStores', outcome: 'error', times: 5 });
  await renderPiece(<StoreBottomSheet isOpen onChange={() => {}} onClose={() => {}} />, { store: null });
  await screen.findByRole('button', { name: 'Tentar novamente' });
  sandbox.reset();
  await press('Tentar novamente');
  await waitFor(() => expect(rows()).toHaveLength(7));
  expect(rows()[0]).toHaveTextContent('Mercado Vila CentroRua das Palmeiras, 250, Centro, Santa Aurora - SP');
});
