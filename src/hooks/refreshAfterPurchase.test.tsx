import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { goBack, goTo, messages, press, renderScreen, sandbox, waitForIdle } from '@/testing/app';
import { returnAfter, withAppState } from '@/testing/appState';
import { setOnline } from '@/testing/network';
import { holdResponse } from '@/testing/sandbox';
import { ids } from '../../sandbox/data/people';

const as = 'cantina@example.com';
const local = { tutorialPointsDone: true };
const buy = () => sandbox.do({ action: 'buyInStore', personId: ids.company });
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
  expect(messages()).toEqual([]);
  await setOnline(true);
  await screen.findByText('Possui cupom de desconto?');
  expect(messages()).toEqual([]);
});

test.each([
  ['points', 'VOUCHER ATIVO', 'CANCELAR VOUCHER', 'confirm_voucher_activation'],
  ['cashback', 'Desativar cashback', 'Desativar cashback', 'confirmInactivation'],
] as const)(
  'on "%s", a late refresh does not undo what the shopper did meanwhile',
  async (route, text, button, confirm) => {
    await renderScreen(route, { as, local });
    await screen.findByText(text);
    const { fetch } = globalThis;
    const refresh = holdResponse('query');
    await returnAfter(0.2);
    await refresh.arrival;
    // Only the refresh is late.
    globalThis.fetch = fetch;

    await press(button);
    await fireEvent.press(await screen.findByTestId(confirm));
    await waitFor(() => expect(screen.queryByText(text)).toBeNull());
    await waitForIdle();
    refresh.release();
    await waitForIdle();
    expect(screen.queryByText(text)).toBeNull();
  },
);
