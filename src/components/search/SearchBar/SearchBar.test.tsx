/*
 * Tests the search bar as the shopper uses it, with typed, recent and spoken terms, and checks the
 * two small term functions directly. `open` renders the bar with a given list of stored terms; the
 * results are then read from the screen, the `onSearch` mock and the analytics spy. These mocks
 * are shared, so their calls are cleared before each test. Answers that only one test needs are
 * set with the `Once` variants, which are used up within it.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Camera } from 'expo-camera';
import * as SpeechRecognition from 'expo-speech-recognition';
import { DeviceEventEmitter, Keyboard, Linking } from 'react-native';
import { analytics } from '@/platform/analytics';
import { currentRoute, expectMessage, press, renderInScreen } from '@/testing/app';
import { VoiceRecognizer } from '../VoiceRecognizer/VoiceRecognizer';
import { matchesOf, withTerm } from './recentTerms';
import { SearchBar } from './SearchBar';

const onSearch = jest.fn();
const logAppEvent = jest.spyOn(analytics, 'logAppEvent');
const openSettings = jest.spyOn(Linking, 'openSettings').mockResolvedValue();
// Clears the recorded calls but not the implementations, so `openSettings` keeps resolving.
beforeEach(() => jest.clearAllMocks());

const field = () => screen.getByTestId('search');
/**
 * The event is spelled 'Buscou Por', while the key inside its values is 'Buscou por'.
 */
const reportedSearches = () =>
  logAppEvent.mock.calls.filter(([event]) => event === 'Buscou Por').map(([, values]) => values);
const open = async (props: object = {}, searchTerms: string[] = []) => {
  await renderInScreen(<SearchBar showFilters={false} onSearch={onSearch} {...props} />, { local: { searchTerms } });
  await screen.findByTestId('search');
};

// In the first row a known term keeps its place. In the second, 'A' and 'a' count as different
// terms. In the third, a sixth term pushes out 'a', the last of the five.
test.each([
  [['b', 'a'], 'a', ['b', 'a']],
  [['a'], 'A', ['A', 'a']],
  [['e', 'd', 'c', 'b', 'a'], 'f', ['f', 'e', 'd', 'c', 'b']],
])('the recent terms %j and a search for %j become %j', (terms, term, kept) =>
  expect(withTerm(terms, term)).toEqual(kept),
);

// 'banana' contains 'an' at 1 and at 3, and the split is at 1. 'ANA' doesn't match at all.
test('a term is split at the first match of the typed text, which is case-sensitive', () =>
  expect(matchesOf(['banana', 'ANA'], 'an')).toEqual([{ term: 'banana', before: 'b', after: 'ana' }]));

test('a submitted term is searched, reported and offered again, whatever characters it has', async () => {
  await open({}, ['leite']);
  await fireEvent.changeText(field(), 'suco (1 l) **novo**');
  // Without a `debounceTime`, typing alone doesn't search.
  expect(onSearch).not.toHaveBeenCalled();
  await fireEvent(field(), 'submitEditing');

  await fireEvent(field(), 'focus');
  // These characters are special in regular expressions and in the bold markup of `Text`, yet must
  // match literally. They split the stored term into 'suco (1 l' and 'novo**'.
  await fireEvent.changeText(field(), ') **');
  expect(screen.queryByRole('button', { name: 'leite' })).toBeNull();
  expect(screen.getByText(') **')).toHaveStyle({ fontWeight: '700' });
  expect(screen.getByText('suco (1 l) **novo**')).toBeVisible();
  await press('suco (1 l) **novo**');

  expect(onSearch.mock.calls).toEqual([['suco (1 l) **novo**'], ['suco (1 l) **novo**']]);
  // Two searches but one report: choosing a recent term searches it without reporting it.
  expect(reportedSearches()).toEqual([{ 'Buscou por': 'suco (1 l) **novo**' }]);
  expect(screen.queryByText('Buscas recentes')).toBeNull();
});

test('with a delay, typing searches once and isn’t reported; cancelling restores the last term', async () => {
  await open({ debounceTime: 400, initialSearch: 'pão' });
  await fireEvent(field(), 'focus');
  // Each change restarts the delay, so 'c' and 'ca' never reach `onSearch`.
  for (const text of ['c', 'ca', 'caf']) await fireEvent.changeText(field(), text);
  await waitFor(() => expect(onSearch).toHaveBeenCalledWith('caf'));
  await press('Cancelar');
  expect(field()).toHaveDisplayValue('pão');
  // 'pão' is still the last term, as a search by typing doesn't replace it. Cancelling puts it
  // back as if it were typed, so it's searched after the delay.
  await waitFor(() => expect(onSearch.mock.calls).toEqual([['caf'], ['pão']]));
  expect(reportedSearches()).toEqual([]);
});

test.each([
  ['closes them', false],
  ['leaves them open in a search that was opened with the keyboard', true],
])('closing the keyboard over the recent searches %s', async (_, autoFocus) => {
  // Dismissing the keyboard blurs the field here, and the blur is what closes the list.
  const dismiss = jest.spyOn(Keyboard, 'dismiss').mockImplementation(() => void fireEvent(field(), 'blur'));
  await open({ autoFocus }, ['leite']);
  await fireEvent(field(), 'focus');
  expect(screen.getByText('leite')).toBeVisible();
  // With `autoFocus` the bar doesn't listen for this event, so the list stays.
  await act(async () => DeviceEventEmitter.emit('keyboardDidHide'));
  expect(screen.queryByText('leite') !== null).toBe(autoFocus);
  // Needed because clearing the mocks would leave this implementation in place for later tests.
  dismiss.mockRestore();
});

test('a denied camera leads to the settings; once it is allowed, the scanner opens', async () => {
  // Only the first check is denied, so the second press on the barcode button gets the default
  // answer and reaches the scanner.
  jest.mocked(Camera.getCameraPermissionsAsync).mockResolvedValueOnce({ granted: false } as never);
  await open({ showBarcode: true });
  await press('Ler código de barras');
  openSettings.mockRejectedValueOnce(new Error('No settings'));
  await press('Ativar');
  await expectMessage('Um erro inesperado aconteceu, por favor tente novamente mais tarde', 'danger');
  expect(Camera.requestCameraPermissionsAsync).toHaveBeenCalledTimes(1);

  await press('Cancelar');
  await press('Ler código de barras');
  await waitFor(() => expect(currentRoute()?.name).toBe('barcode_scanner'));
});

describe('by voice', () => {
  const recogniser = jest.mocked(SpeechRecognition.ExpoSpeechRecognitionModule);
  // Sends an event as the device would. `act` applies the state changes it causes before the test
  // goes on.
  const report = (event: string, payload?: object) =>
    act(async () => (SpeechRecognition as unknown as { report: Function }).report(event, payload));
  const reportTranscript = (transcript: string, isFinal = false) =>
    report('result', { results: [{ transcript }], isFinal });
  // The order matters: the sheet opens first, and the 'start' event then switches the button to
  // its listening state.
  const listen = async () => {
    await press('Buscar por voz');
    await screen.findByText('O que deseja buscar?');
    await report('start');
  };

  test('recognised speech is shown and searched like a typed term, also on a retry', async () => {
    await open();
    await listen();
    expect(recogniser.start).toHaveBeenCalledWith(expect.objectContaining({ lang: 'pt-BR' }));
    expect(screen.getByRole('button', { name: 'Falar de novo' })).toBeDisabled();
    // An error ends the listening state, which enables the button for the retry below.
    await report('error');
    await expectMessage('Não foi possível te escutar', 'danger');

    await press('Falar de novo');
    await report('start');
    await reportTranscript('arroz');
    expect(screen.getByText('"arroz"')).toBeVisible();
    // An empty final transcript doesn't count as a result: the next one is still accepted, and
    // `onSearch` gets a single call.
    await reportTranscript('', true);
    await reportTranscript('arroz integral', true);
    expect(onSearch.mock.calls).toEqual([['arroz integral']]);
    expect(field()).toHaveDisplayValue('arroz integral');
    expect(reportedSearches()).toEqual([{ 'Buscou por': 'arroz integral' }]);
  });

  test('silence ends the input, and closing the sheet releases the microphone and lets music resume', async () => {
    await renderInScreen(<VoiceRecognizer timeout={50} onRecognitionEnd={onSearch} />);
    await listen();
    await waitFor(() => expect(recogniser.stop).toHaveBeenCalled());
    await press('Fechar');
    expect(recogniser.abort).toHaveBeenCalledTimes(1);
    await reportTranscript('tarde demais', true);
    expect(onSearch).not.toHaveBeenCalled();
    // The audio session is given back only once the recogniser reports its end, not as soon as
    // it's aborted.
    expect(recogniser.setAudioSessionActiveIOS).not.toHaveBeenCalled();
    await report('end');
    expect(recogniser.setAudioSessionActiveIOS).toHaveBeenCalledWith(false, { notifyOthersOnDeactivation: true });
  });

  test('a microphone button that unmounts during the permission prompt never listens', async () => {
    // Keeps the prompt pending until the test calls `allow`, after typing has removed the
    // microphone button.
    let allow = (_: never) => {};
    recogniser.requestPermissionsAsync.mockReturnValueOnce(new Promise((resolve) => (allow = resolve)));
    await open();
    await press('Buscar por voz');
    await fireEvent.changeText(field(), 'a');
    await act(async () => allow({ granted: true } as never));
    expect(recogniser.start).not.toHaveBeenCalled();
  });

  test('without the permissions nothing listens, and the settings are offered', async () => {
    recogniser.requestPermissionsAsync.mockResolvedValueOnce({ granted: false } as never);
    await open();
    await press('Buscar por voz');
    await press('Ativar');
    expect(openSettings).toHaveBeenCalled();
    expect(recogniser.start).not.toHaveBeenCalled();
  });
});
