/*
 * Renders the club's home screen against the sandbox and checks when the suggestion of a store
 * appears, what makes it disappear, and what its two buttons store. The tests steer it through the
 * mocked position and the persisted reactive variables, and read the same variables to see the
 * outcome.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { RETAILER_FLAGS_QUERY } from '@/api';
import { cacheAccess } from '@/client/cache';
import {
  nearestStoreDimissDateReactiveVar,
  selectedFlagIdReactiveVar,
  selectedUnitIdReactiveVar,
} from '@/client/local/persistedVariables';
import { press, renderScreen, sandbox } from '@/testing/app';
import { mockPosition } from '@/testing/places';
import { sandboxClient } from '../../../../sandbox/client';
import { flagIds } from '../../../../sandbox/data/retailer';

const DAY = 86_400_000;
const NEAR = 'Estamos perto de você';

// Each row changes one condition while the sheet is open, and that alone must close it.
test.each([
  ['an answer 29 days ago', async () => void nearestStoreDimissDateReactiveVar(Date.now() - 29 * DAY)],
  ['that unit already selected', async () => void selectedUnitIdReactiveVar('u-302')],
  [
    'cached flags',
    async () => cacheAccess.writeQuery(RETAILER_FLAGS_QUERY, (await sandboxClient(sandbox)(RETAILER_FLAGS_QUERY)).data),
  ],
])('the nearest unit is suggested after 31 days, but not with %s', async (_, change) => {
  mockPosition({ latitude: -22.33, longitude: -47.64 });
  // 31 days lie just outside the quiet period of 30, so the sheet opens first. The first row then
  // moves the answer to 29 days ago, which is inside it.
  nearestStoreDimissDateReactiveVar(Date.now() - 31 * DAY);
  await renderScreen('club_home');
  await screen.findByText(NEAR);
  await act(change);
  await waitFor(() => expect(screen.queryByText(NEAR)).toBeNull());
});

test('choosing the nearest unit also selects its flag', async () => {
  mockPosition({ latitude: -22.3185, longitude: -47.6129 });
  await renderScreen('club_home');
  await press('Ir para a loja');
  expect([selectedUnitIdReactiveVar(), selectedFlagIdReactiveVar()]).toEqual(['u-306', flagIds.emporium]);
  await screen.findByRole('button', { name: 'Sua loja: Empório da Vila Boulevard' });
});

// Accepting selects the suggested unit together with its flag. Staying keeps the unit from the
// start of the test, and no flag is set.
test.each([
  ['Ir para a loja', 'u-301', flagIds.market],
  ['Permanecer', 'u-303', null],
])(
  'without a position, the store of the last purchase is suggested; "%s" leaves %s selected',
  async (button, unit, flag) => {
    // Signed in, because the last purchase is only queried for a consumer who is logged in.
    await renderScreen('club_home', { as: 'ana@example.com', unit: 'u-303' });
    await screen.findByText('Escolha sua loja');
    await press(button);
    await waitFor(() => expect(screen.queryByText('Escolha sua loja')).toBeNull());
    expect([selectedUnitIdReactiveVar(), selectedFlagIdReactiveVar()]).toEqual([unit, flag]);
    // Either button counts as an answer, so the time must have been stored just now.
    expect(Date.now() - nearestStoreDimissDateReactiveVar()!).toBeLessThan(DAY);
  },
);
