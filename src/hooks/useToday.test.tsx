import { screen, waitFor } from '@testing-library/react-native';
import { press, renderScreen, sent, currentRoute, waitForIdle } from '@/testing/app';
import { returnToApp, withAppState } from '@/testing/appState';

const DAY = 24 * 60 * 60 * 1000;
const as = 'ana@example.com';

withAppState();
afterEach(() => jest.restoreAllMocks());

const sleepUntilTomorrow = () => {
  const tomorrow = Date.now() + DAY;
  jest.spyOn(Date, 'now').mockImplementation(() => tomorrow);
  return returnToApp();
};

test.each([
  ['club_home', ['AppSalesHome', 'AppHighlightedOffer', 'ClubBanners']],
  ['home', ['EcommerceProductCarousels', 'EcommerceBanners']],
] as const)(
  '"%s" fetches its offers again on a new day, but not at each return to the app',
  async (route, operations) => {
    await renderScreen(route, { as });
    await waitForIdle();
    const counts = () => operations.map((operation) => sent(operation).length);
    const before = counts();
    expect(before).not.toContain(0);

    await returnToApp();
    await waitForIdle();
    expect(counts()).toEqual(before);

    await sleepUntilTomorrow();
    await waitFor(() => counts().forEach((count, index) => expect(count).toBeGreaterThan(before[index]!)));
  },
);

test('an order review that was open overnight closes for good', async () => {
  await renderScreen('home', { as, reviewPrompt: true, local: { deliveryType: 'PICK_UP' } });
  await waitFor(() => expect(currentRoute()?.name).toBe('order_review'));
  await sleepUntilTomorrow();
  await waitForIdle();
  await press('Fechar');
  await waitForIdle();
  expect(currentRoute()?.name).toBe('tab_home');
});

test('a delivery that was due tomorrow is due today the next morning', async () => {
  await renderScreen('orders', { as });
  await screen.findByText(/^Amanhã - /);
  await sleepUntilTomorrow();
  await screen.findByText(/^Hoje - /);
});
