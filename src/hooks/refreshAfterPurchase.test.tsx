/*
 * Checks that screens catch up after a purchase in a store, which the sandbox makes behind the
 * app's back. Leaving the loyalty card or returning to the app should trigger the refresh. The
 * other tests cover a refresh without a network, and one whose answer arrives after the shopper
 * has already removed the benefit.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { RouteName } from '@/hooks/routes';
import { goBack, goTo, messages, press, renderScreen, sandbox, sent, waitForIdle } from '@/testing/app';
import { returnAfter, withAppState } from '@/testing/appState';
import { setOnline } from '@/testing/network';
import { holdResponse } from '@/testing/sandbox';
import { ids } from '../../sandbox/data/people';

const as = 'cantina@example.com';
const local = { tutorialPointsDone: true };
const buy = () => sandbox.do({ action: 'buyInStore', personId: ids.company });
/**
 * The purchase happens while the card is open, so that going back is what reveals it.
 */
const showCardAndBuy = async () => {
  await goTo('loyalty_card');
  buy();
  await goBack();
};

withAppState();

test.each([
  ['leaves the loyalty card', 'club_home', ['Cupom ativo', 'em cashback ativado'], showCardAndBuy],
  ['returns to the app', 'cashback', ['Desativar cashback'], () => (buy(), returnAfter(0.2))],
  ['returns to the app', 'points', ['VOUCHER ATIVO'], () => (buy(), returnAfter(0.2))],
] as const)('after a purchase, a shopper who %s finds "%s" up to date', async (_, route, outdated, buyAndReturn) => {
  await renderScreen(route, { as, local });
  // The outdated texts must be there first, or their absence at the end would prove nothing.
  for (const text of outdated) await screen.findByText(text);
  await buyAndReturn();
  await waitFor(() => expect(outdated.filter((text) => screen.queryByText(text))).toEqual([]));
});

test('after a purchase without reception, everything stays as it is until the network is back', async () => {
  await renderScreen('club_home', { as });
  await screen.findByText('Cupom ativo');
  await setOnline(false);
  await showCardAndBuy();
  await waitForIdle();
  // Beneath the notice of the missing connection.
  expect(screen.getByText('Cupom ativo', { includeHiddenElements: true })).toBeOnTheScreen();
  // The failed refresh must stay silent: no message, and the old coupon remains.
  expect(messages()).toEqual([]);
  await setOnline(true);
  await screen.findByText('Possui cupom de desconto?');
  expect(messages()).toEqual([]);
});

const pressAndConfirm = async (name: string, testID: string) => {
  await press(name);
  await fireEvent.press(await screen.findByTestId(testID));
};
/**
 * Goes back only once another `FirstWalletBenefit` has been sent since the deactivation was
 * pressed.
 */
const deactivateCoupon = async () => {
  await press('Cupom ativo');
  await press('Desativar cupom');
  const before = sent('FirstWalletBenefit').length;
  await waitFor(() => expect(sent('FirstWalletBenefit').length).toBeGreaterThan(before));
  await goBack();
};

test.each<[RouteName, string, () => Promise<void>]>([
  ['points', 'VOUCHER ATIVO', () => pressAndConfirm('CANCELAR VOUCHER', 'confirm_voucher_activation')],
  ['cashback', 'Desativar cashback', () => pressAndConfirm('Desativar cashback', 'confirmInactivation')],
  ['club_home', 'Cupom ativo', deactivateCoupon],
])('on "%s", a late refresh does not bring back "%s"', async (route, text, remove) => {
  await renderScreen(route, { as, local });
  await screen.findByText(text);
  // Saved before `holdResponse`, so that it can be put back once the refresh is held; the requests
  // of `remove` then get their answers at once.
  const { fetch } = globalThis;
  const refresh = holdResponse('query');
  await returnAfter(0.2);
  await refresh.arrival;
  // Only the refresh is late.
  globalThis.fetch = fetch;

  await remove();
  await waitFor(() => expect(screen.queryByText(text)).toBeNull());
  await waitForIdle();
  // The held answer dates from before the removal. It arrives last, and must not overwrite the
  // newer state.
  refresh.release();
  await waitForIdle();
  expect(screen.queryByText(text)).toBeNull();
});
