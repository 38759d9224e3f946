import CookieManager from '@preeternal/react-native-cookie-manager';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import Constants from 'expo-constants';
import * as Location from 'expo-location';
import { Alert, Linking, PermissionsAndroid, Platform } from 'react-native';
import { webView } from '@/platform/webView';
import {
  currentRoute,
  expectMessage,
  goBack,
  goTo,
  messages,
  press,
  renderScreen,
  sandbox,
  stackedRoutes,
} from '@/testing/app';
import { setOnline } from '@/testing/network';
import { translate } from '@/translations';
import { pageUrl } from './pageUrl';

const { methods } = jest.requireMock('react-native-webview');
const page = () => screen.findByTestId('webPage');

// A native app has an absolute URL for its back end.
Constants.expoConfig!.extra!.tags.API_URL = 'http://localhost:4000/graphql';
beforeEach(() => void jest.clearAllMocks());

test.each([
  ['https://parceiro.example/a?b=1', 'https://parceiro.example/a?b=1'],
  ['/partners/ADEKZ', 'http://localhost:4000/partners/ADEKZ'],
  ...['', 'ofertas', 'http://parceiro.example', '//parceiro.example', 'http://localhost:4000@parceiro.example']
    .concat('intent://x', 'file:///etc/hosts', 'data:text/html,x', ' JavaScript:alert(1)')
    .map((text) => [text, undefined]),
])('the page URL of "%s" is %s', (text, url) => expect(pageUrl(text!)).toBe(url));

test('a partner’s page waits for its cookie, which is cleared when the screen closes', async () => {
  let resolveCookie = (_: boolean) => {};
  jest.mocked(CookieManager.set).mockReturnValueOnce(new Promise((resolve) => (resolveCookie = resolve)));
  await renderScreen('external_site', { as: 'ana@example.com', params: { customUrl: 'CARRINHO_CERTO' } });
  await waitFor(() => expect(CookieManager.set).toHaveBeenCalled());
  expect(screen.queryByTestId('webPage')).toBeNull();

  await act(async () => resolveCookie(true));
  expect((await page()).props).toMatchObject({ geolocationEnabled: true, thirdPartyCookiesEnabled: true });
  jest.mocked(CookieManager.clearAllStores).mockClear();
  await goBack();
  await waitFor(() => expect(CookieManager.clearAllStores).toHaveBeenCalled());
});

test('on Android, an explanation precedes a second location request, which includes the approximate location', async () => {
  const denied = { status: 'denied', granted: false, canAskAgain: true, android: { accuracy: 'none' } };
  jest.mocked(Location.getForegroundPermissionsAsync).mockResolvedValueOnce(denied as never);
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  const requestMultiple = jest.spyOn(PermissionsAndroid, 'requestMultiple').mockResolvedValue({} as never);
  const platform = jest.replaceProperty(Platform, 'OS', 'android');
  const request = webView.requestLocationPermission({ title: 'a', message: 'b', buttonPositive: 'Ok' });
  await waitFor(() => expect(alert).toHaveBeenCalled());
  expect(requestMultiple).not.toHaveBeenCalled();

  alert.mock.lastCall![2]![0]!.onPress!();
  await request;
  const { ACCESS_FINE_LOCATION, ACCESS_COARSE_LOCATION } = PermissionsAndroid.PERMISSIONS;
  expect(requestMultiple).toHaveBeenCalledWith([ACCESS_FINE_LOCATION, ACCESS_COARSE_LOCATION]);
  platform.restore();
});

test('Back goes through the page’s history, then asks before closing; other schemes never load', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  await renderScreen('external_site', { params: { uri: 'https://loja.example' } });
  const { props } = await page();
  expect(props).toMatchObject({ geolocationEnabled: false, thirdPartyCookiesEnabled: false });
  const links = ['https://outra.example', 'tel:1935550123', 'intent://scan'];
  expect(links.map((url) => props.onShouldStartLoadWithRequest({ url }))).toEqual([true, false, false]);
  expect(openURL.mock.calls).toEqual([['tel:1935550123']]);

  await fireEvent(await page(), 'loadProgress', { nativeEvent: { canGoBack: true } });
  await press('Voltar');
  await fireEvent(await page(), 'loadProgress', { nativeEvent: { canGoBack: false } });
  await press('Voltar');
  await press('Confirmar');
  await waitFor(() => expect(currentRoute()?.name).toBe('more'));
  expect(methods.goBack).toHaveBeenCalledTimes(1);
  expect(methods.injectJavaScript).not.toHaveBeenCalled();
});

test('without a connection, Back asks at once: a notice covers the page and its history', async () => {
  await renderScreen('external_site', { params: { uri: 'https://loja.example' } });
  await fireEvent(await page(), 'loadProgress', { nativeEvent: { canGoBack: true } });
  await setOnline(false);
  expect(screen.queryByTestId('webPage')).toBeNull();
  expect(screen.getByText('Tentando reconectar')).toBeVisible();
  await press('Voltar');
  await press('Confirmar');
  await waitFor(() => expect(currentRoute()?.name).toBe('more'));
});

test('a page that is opened offline loads once there is a connection, and only then', async () => {
  const pages = () => screen.queryAllByTestId('webPage', { includeHiddenElements: true });
  await renderScreen('config');
  await setOnline(false);
  await goTo('external_site', { uri: 'https://loja.example' });
  await screen.findByRole('button', { name: 'SAIR' });
  expect(pages()).toEqual([]);
  await setOnline(true);
  const [loaded] = pages();
  expect(loaded).toBeVisible();

  await setOnline(false);
  await setOnline(true);
  expect(pages()).toEqual([loaded]);
});

test('a page that failed to load can be retried; one whose process the system has killed reloads', async () => {
  await renderScreen('external_site', { params: { uri: 'https://loja.example' } });
  await fireEvent(await page(), 'error');
  await press('Tentar novamente');
  expect(methods.reload).toHaveBeenCalledTimes(1);

  await fireEvent(await page(), 'contentProcessDidTerminate');
  expect(methods.reload).toHaveBeenCalledTimes(2);
  await fireEvent(await page(), 'renderProcessGone');
  expect(screen.queryByRole('button', { name: 'Tentar novamente' })).toBeNull();
});

test('the end of the session is not reported as a page failure', async () => {
  await renderScreen('config', { as: 'ana@example.com' });
  await screen.findByRole('button', { name: 'Sair' });
  sandbox.do({ action: 'endSessions' });
  await goTo('external_site', { customUrl: 'CUPOM_VERDE' });
  await screen.findByRole('heading', { name: 'Login necessário' });
  expect([stackedRoutes().at(-1), messages()]).toEqual(['tab_menu', []]);
});

test('a link that arrives while a page is open shows its own page', async () => {
  await renderScreen('external_site', { params: { uri: 'https://loja.example/' } });
  await page();
  await goTo('external_site', { uri: 'https://outra.example/' });
  await waitFor(() => expect(screen.getByTestId('webPage').props.source.uri).toBe('https://outra.example/'));
});

test('before a page shows, Back closes the screen at once', async () => {
  sandbox.plan({ operation: 'FetchCustomUrl', outcome: 'delay', ms: 2000 });
  await renderScreen('external_site', { params: { customUrl: 'ADEKZ' } });
  await press('Voltar');
  await waitFor(() => expect(currentRoute()?.name).toBe('more'));
});

test.each([
  ['CUPOM_VERDE', 'errors.not_logged_in', 'warning'],
  ['TALVEX_MAIS', 'screen.scratch_card.out_of_state', 'warning'],
  ['UNKNOWN', 'errors.unexpected', 'danger'],
] as const)('%s sends a guest home with the message %s', async (customUrl, message, kind) => {
  await renderScreen('external_site', { params: { uri: '', customUrl } });
  await expectMessage(translate(message), kind);
  await waitFor(() => expect(currentRoute()?.name).toMatch('club_home'));
});
