/*
 * Tests the loyalty card's screen within the app, against a sandbox back end whose answers can be
 * planned per operation. The cases cover what the card shows, how a guest gets to the login and
 * back, and what happens to a wallet pass. Texts are looked up in Portuguese, as the shopper sees
 * them.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import WalletManager from 'react-native-wallet-manager';
import { googleWallet } from '@/platform/wallet/googleWallet';
import { currentRoute, expectMessage, goBack, press, renderScreen, sandbox, stackedRoutes } from '@/testing/app';
import { setOnline } from '@/testing/network';
import { flagIds, retailerState } from '../../../sandbox/data/retailer';

/**
 * `jest.mocked` only changes the type: the function has to be a mock already.
 */
const addPass = jest.mocked(WalletManager.addPassFromUrl);
const add = () => press('Adicionar à sua carteira');

test("a company's card shows its CNPJ, even at a till without a network", async () => {
  await renderScreen('loyalty_card', { as: 'cantina@example.com' });
  await screen.findByText('44.555.666/0001-81');
  // The network goes only after the number is on screen, so what's checked is that a loaded card
  // stays usable.
  await setOnline(false);
  expect(screen.getByLabelText('Código de barras do cartão')).toBeVisible();
});

test("a person's card shows their CPF, even if the back end leaves out that they are a person", async () => {
  // The screen hands nothing but the number to its mask, so the format has to follow from that: 11
  // digits are shown as a CPF, 14 as a CNPJ.
  sandbox.plan({ operation: 'Me', outcome: 'bare', keep: ['documentNo'] });
  await renderScreen('loyalty_card', { as: 'ana@example.com' });
  await screen.findByText('111.222.333-96');
});

test('a card that failed to load can be retried', async () => {
  // Planned before the render, because that's what starts the requests.
  sandbox.plan({ operation: 'Me', outcome: 'error' });
  await renderScreen('loyalty_card', { as: 'ana@example.com' });
  await press('Tentar novamente');
  expect(await screen.findByLabelText('Código de barras do cartão')).toBeVisible();
});

test('for a guest, the login replaces the card’s screen', async () => {
  await renderScreen('loyalty_card');
  await fireEvent.press(await screen.findByTestId('notLoggedWalletButton'));
  // `auth` has taken the place of `loyalty_card`, so Back would lead to `more`.
  await waitFor(() => expect(stackedRoutes()).toEqual(['more', 'auth']));
  expect(currentRoute()?.params).toEqual({ redirecting: false });
});

test('as a tab, the card has no title in the header; its login opens above the tabs, and Back returns to them', async () => {
  // Takes the sandbox's own button for the card and changes just its type, which makes it a tab.
  const card = retailerState().menuButtons.find(({ link }) => link === 'loyalty_card')!;
  sandbox.do({ action: 'setMenuButtons', buttons: [{ ...card, buttonType: 'MENU' }] });
  await renderScreen('club_home', { flag: flagIds.emporium, unit: 'u-306', store: null });
  await fireEvent.press(await screen.findByRole('tab', { name: 'Carteira' }));
  const login = await screen.findByTestId('notLoggedWalletButton');
  // Checked only after the login button has appeared; on a screen that isn't there yet, a missing
  // heading would prove nothing.
  expect(screen.queryByRole('heading', { name: 'Carteira' })).toBeNull();
  await fireEvent.press(login);
  await waitFor(() => expect(stackedRoutes()).toEqual(['tab_menu', 'auth']));
  await goBack();
  expect(currentRoute()?.name).toBe('tab_loyalty_card');
});

test('the pass goes to the wallet; neither it nor a link is logged', async () => {
  // Keeps the expected warnings out of the test's output and records them for the last check.
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
  await renderScreen('loyalty_card', { as: 'ana@example.com' });
  addPass.mockRejectedValueOnce({ code: 'PASS_ALREADY_EXISTS' });
  await add();
  await expectMessage('Esse cartão já foi adicionado à sua carteira.', 'info');
  expect(addPass).toHaveBeenCalledWith(expect.stringMatching(/^data:application\/vnd\.apple\.pkpass;base64,ey/));

  // Forgets the first attempt's calls, so that only a warning from the second can end the
  // `waitFor` below.
  warn.mockClear();
  addPass.mockRejectedValueOnce(new Error('Invalid: secret'));
  await add();
  await waitFor(() => expect(warn).toHaveBeenCalled());
  // The error quotes the link, just as the one above contains the word "secret": logging either
  // error as it is would fail the check at the end.
  jest.spyOn(Linking, 'openURL').mockRejectedValueOnce(new Error('Cannot open https://example.com/secret'));
  expect(await googleWallet.add('https://example.com/secret')).toBe('failed');
  expect(await googleWallet.add('intent://secret')).toBe('failed');
  // Joins the arguments of every warning since the clearing, so it covers the failed pass and both
  // links.
  expect(warn.mock.calls.flat().join()).not.toMatch(/secret|base64/);
  warn.mockRestore();
});

test('the shopper is told if no pass is issued', async () => {
  await renderScreen('loyalty_card', { as: 'heitor@example.com' });
  await add();
  await expectMessage('Erro ao adicionar, tente novamente mais tarde.', 'danger');
});
