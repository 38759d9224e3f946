/*
 * Sets out what callers of `openUrl` can rely on: an accepted URL reaches `Linking.openURL`
 * unchanged and silently, while a refused or failed one leaves a single warning and doesn't
 * reject.
 */
import { Linking } from 'react-native';
import { openUrl } from './openUrl';

const opened = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
/**
 * Keeps the expected warnings out of the test output and counts them.
 */
const warned = jest.spyOn(console, 'warn').mockImplementation(() => {});
// The counts below are per test, so calls from the one before must be forgotten; the replacements
// stay.
beforeEach(() => jest.clearAllMocks());

test.each([
  'https://example.com/a?b=c',
  'HTTP://example.com',
  'tel:+551935550100',
  'mailto:ana@example.com',
  'whatsapp://send?text=oi',
  'geo:-22.01,-47.89',
  'market://details?id=com.example',
  'itms-apps://apps.apple.com/app/id1',
  'instagram://user?username=mercadovila',
])('%s is passed to the device', async (url) => {
  await openUrl(url);
  expect(opened).toHaveBeenCalledWith(url);
  expect(warned).not.toHaveBeenCalled();
});

// Capitals, a line break or a leading space mustn't get a URL through, nor may one without a
// scheme.
test.each([
  'javascript:alert(1)',
  'java\nscript:alert(1)',
  'VBScript:msgbox(1)',
  ' file:///data/data/secrets',
  'content://contacts',
  'intent://scan/#Intent;scheme=tel;end',
  'data:text/html,<script>',
  'blob:https://example.com/1',
  'www.example.com',
  '',
])('%j is refused with a warning', async (url) => {
  await openUrl(url);
  expect(opened).not.toHaveBeenCalled();
  expect(warned).toHaveBeenCalledTimes(1);
});

test('it does not reject if there is no app for the URL', async () => {
  // This applies to one call only, after which `openURL` resolves again.
  opened.mockRejectedValueOnce(new Error('No Activity found'));
  await openUrl('whatsapp://send');
  expect(warned).toHaveBeenCalledTimes(1);
});
