import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import WalletManager from 'react-native-wallet-manager';
import { googleWallet } from '@/platform/wallet/googleWallet';
import { goBack, press, renderScreen, sandbox, shownRoute, stackedRoutes, told } from '@/testing/app';
import { setOnline } from '@/testing/network';
import { flagIds, retailerState } from '../../../sandbox/data/retailer';

const addPass = jest.mocked(WalletManager.addPassFromUrl);
const add = () => press('Adicionar à sua carteira');

test("a company's card shows its CNPJ, also at a till without a network", async () => {
  await renderScreen('loyalty_card', { as: 'cantina@example.com' });
  await screen.findByText('44.555.666/0001-81');
  await setOnline(false);
  expect(screen.getByLabelText('Código de barras do cartão')).toBeVisible();
});

test('a card whose record did not come is asked for again', async () => {
  sandbox.plan({ operation: 'Me', outcome: 'error' });
  await renderScreen('loyalty_card', { as: 'ana@example.com' });
  await press('Tentar novamente');
  expect(await screen.findByLabelText('Código de barras do cartão')).toBeVisible();
});

test('the login takes the place of a stranger’s card', async () => {
  await renderScreen('loyalty_card');
  await fireEvent.press(await screen.findByTestId('notLoggedWalletButton'));
  await waitFor(() => expect(stackedRoutes()).toEqual(['more', 'auth']));
  expect(shownRoute()?.params).toEqual({ redirecting: false });
});

test('from a tab the login opens above, and leads back to all of them', async () => {
  const card = retailerState().menuButtons.find(({ link }) => link === 'loyalty_card')!;
  sandbox.do({ action: 'setMenuButtons', buttons: [{ ...card, buttonType: 'MENU' }] });
  await renderScreen('club_home', { flag: flagIds.emporium, unit: 'u-306', store: null });
  await fireEvent.press(await screen.findByRole('tab', { name: 'Carteira' }));
  await fireEvent.press(await screen.findByTestId('notLoggedWalletButton'));
  await waitFor(() => expect(stackedRoutes()).toEqual(['tab_menu', 'auth']));
  await goBack();
  expect(shownRoute()?.name).toBe('tab_loyalty_card');
});

test('the pass goes to the wallet, and neither it nor a link into a log', async () => {
  const warned = jest.spyOn(console, 'warn').mockImplementation(() => {});
  await renderScreen('loyalty_card', { as: 'ana@example.com' });
  addPass.mockRejectedValueOnce({ code: 'PASS_ALREADY_EXISTS' });
  await add();
  await told('Esse cartão já foi adicionado à sua carteira.', 'info');
  expect(addPass).toHaveBeenCalledWith(expect.stringMatching(/^data:application\/vnd\.apple\.pkpass;base64,ey/));

  warned.mockClear();
  addPass.mockRejectedValueOnce(new Error('Invalid: secret'));
  await add();
  await waitFor(() => expect(warned).toHaveBeenCalled());
  jest.spyOn(Linking, 'openURL').mockRejectedValueOnce(new Error('Cannot open https://example.com/secret'));
  expect(await googleWallet.add('https://example.com/secret')).toBe('failed');
  expect(await googleWallet.add('intent://secret')).toBe('failed');
  expect(warned.mock.calls.flat().join()).not.toMatch(/secret|base64/);
  warned.mockRestore();
});

test('who gets no pass is told', async () => {
  await renderScreen('loyalty_card', { as: 'heitor@example.com' });
  await add();
  await told('Erro ao adicionar, tente novamente mais tarde.', 'danger');
});
