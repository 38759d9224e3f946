import { screen } from '@testing-library/react-native';
import { renderScreen, sandbox } from '@/testing/app';

test('a balance that failed to load is not shown as zero; the others show', async () => {
  sandbox.plan({ operation: 'GetUserCashbackHome', outcome: 'error' });
  await renderScreen('club_home', { as: 'ana@example.com' });

  await screen.findByText('economizados');
  expect(screen.getByTestId('clubTrigger_1')).toHaveAccessibleName('Cashback');
  expect(screen.queryByText('em cashback')).toBeNull();
});
