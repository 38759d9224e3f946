/*
 * Feeds snippets of source code to `missingTexts` and checks which keys it reports as absent from
 * the catalogue. The snippets mix quoted keys, keys in JSX text and template strings with
 * lookalikes such as property accesses and file names.
 */
import { missingTexts } from './missingTexts';

// A key cut off by `${` or ending in a dot is checked as a beginning: 'screen.address.' leads to
// texts, 'screen.adress.' doesn't. A whole key that names just a group is reported.
test.each([
  [`translate('screen.cart.title')`, []],
  [`<Text>{"screen.cart.titel"}</Text>`, ['screen.cart.titel']],
  ['<Text>screen.cart.title</Text><Text bold>screen.cart.titel</Text>', ['screen.cart.titel']],
  [
    '<Button>{icon} screen.cart.titel</Button> <Text>screen.cart.titles {sum}</Text>',
    ['screen.cart.titel', 'screen.cart.titles'],
  ],
  ['items.map((date) => date.length < 3 && date.day > date.min)', []],
  ['a group is no text: "screen.cart"', ['screen.cart']],
  [`translate('date.weekdays'); translate('date.weekdays.7'); translate('date.weekdays.8')`, ['date.weekdays.8']],
  ['`screen.address.${type}` + `screen.adress.${type}`', ['screen.adress.']],
  ['`component.club.offer.limit_text.min${length}`', []],
  [`const group = 'screen.auth.username_form.', other = 'screen.auth.user_form.'`, ['screen.auth.user_form.']],
  [`bg="gray.100" name="screenshot.png" from './screen.web'`, []],
])('finds the missing keys of: %s', (source, missing) => {
  expect(missingTexts(source).map(({ key }) => key)).toEqual(missing);
});

test('a missing text is reported with its line', () => {
  // Lines count from 1, and the key's own line is reported, not that of the tag around it.
  expect(missingTexts(`one\n<Text>\n  errors.three\n</Text>'errors.four'`)).toEqual([
    { key: 'errors.three', line: 3 },
    { key: 'errors.four', line: 4 },
  ]);
});
