/*
 * Compares the two catalogues, so that an English text can stand in for the Portuguese one with
 * the same values and list positions. Texts are flattened to pairs of key and text for the
 * placeholders; lists are compared by length.
 */
import en from './en.json';
import pt from './pt.json';

type Entry = string | string[] | { [name: string]: Entry };

/**
 * A list is flattened by index, which gives keys such as 'date.weekdays.0'.
 */
const texts = (entry: Entry, path = ''): [string, string][] =>
  typeof entry === 'string'
    ? [[path, entry]]
    : Object.entries(entry).flatMap(([name, inner]) => texts(inner, path ? `${path}.${name}` : name));

/**
 * Sorted, because word order differs between languages. Repeated names are kept and count.
 */
const placeholders = (text: string) => [...text.matchAll(/{{\s*(\w+)\s*}}/g)].map(([, name]) => name).sort();

// An offer's badges show its numbers in English; in Portuguese they are words only.
const ownPlaceholders = [
  'component.club.offer.legend_card',
  'component.club.offer.header.discount_percentage',
  'component.club.offer.header.discount_with_minimum_one',
  'component.club.offer.header.discount_with_minimum_other',
  'component.club.offer.header.takepay',
];

test('English texts have the same placeholders as their Portuguese counterparts', () => {
  const portuguese = new Map(texts(pt));
  // Keys that exist only in English are skipped. The template strings turn the arrays of names
  // into text that `!==` can compare.
  const different = texts(en)
    .filter(([key]) => portuguese.has(key))
    .filter(([key, text]) => `${placeholders(text)}` !== `${placeholders(portuguese.get(key)!)}`)
    .map(([key]) => key);
  // The order has to be that of en.json, and an exception that no longer differs fails the test
  // too.
  expect(different).toEqual(ownPlaceholders);
});

test.each([
  [en.date.weekdays, pt.date.weekdays],
  [en.date.months.split(','), pt.date.months.split(',')],
  [en.common.password_forms.new_password.rules.split(';'), pt.common.password_forms.new_password.rules.split(';')],
  [en.screen.voucher_activation.balance_labels, pt.screen.voucher_activation.balance_labels],
  [en.screen.voucher_activation.success_sheet.message, pt.screen.voucher_activation.success_sheet.message],
])('a list is as long in both languages: %j', (english, portuguese) => {
  expect(english).toHaveLength(portuguese.length);
});
