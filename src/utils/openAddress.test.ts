/*
 * Checks which addresses reach the device, using a replaced `Linking.openURL`, and that neither a
 * refused address nor a failed opening rejects.
 */
import { Linking } from 'react-native';
import { openAddress } from './openAddress';

const opened = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
const warned = jest.spyOn(console, 'warn').mockImplementation(() => {});
// Clears the recorded calls but keeps the replacements above, so `openURL` still resolves in each
// test.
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
])('%s goes to the device', async (address) => {
  await openAddress(address);
  expect(opened).toHaveBeenCalledWith(address);
  expect(warned).not.toHaveBeenCalled();
});

// A line break or a leading space keeps the pattern from finding a scheme, and an address without
// one is refused as well.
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
])('%j stays in the app and leaves a line in the console', async (address) => {
  await openAddress(address);
  expect(opened).not.toHaveBeenCalled();
  expect(warned).toHaveBeenCalledTimes(1);
});

test('no app for an address is no failure of its caller', async () => {
  // Only the next call rejects. The error must be caught inside, or the `await` below would fail
  // the test.
  opened.mockRejectedValueOnce(new Error('No Activity found'));
  await openAddress('whatsapp://send');
  expect(warned).toHaveBeenCalledTimes(1);
});
