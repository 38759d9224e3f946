/*
 * Pins down what `translate` returns for keys, values, plurals and texts that aren't keys, using
 * the real Portuguese catalogue. A changed text in pt.json can therefore fail a case here.
 */
import { currentLanguage, keyFromData, translate, type TranslationKey, type TranslationValues } from '.';

type Case = [given: string | null | undefined, values: TranslationValues | undefined, expected: string];

// A null or undefined value empties its placeholder, while a missing one leaves it visible. Values
// are inserted literally, even `$&` or another placeholder. Only a number above 1 selects the
// plural, so the string '2' keeps the singular, as does a text without a plural form.
test.each<Case>([
  ['lang', undefined, 'pt'],
  ['date.weekdays.7', undefined, 'Feriados'],
  [undefined, undefined, ''],
  [null, undefined, ''],

  // Placeholders
  ['errors.product_exceeds_sale_limit', { limit: 10 }, 'Oferta limitada a 10 unidades'],
  ['errors.product_exceeds_sale_limit', { limit: 2.5 }, 'Oferta limitada a 2.5 unidades'],
  ['errors.product_exceeds_sale_limit', { limit: null }, 'Oferta limitada a  unidades'],
  ['errors.product_exceeds_sale_limit', { limit: undefined }, 'Oferta limitada a  unidades'],
  ['errors.product_exceeds_sale_limit', { other: 1 }, 'Oferta limitada a {{limit}} unidades'],
  ['errors.product_exceeds_sale_limit', undefined, 'Oferta limitada a {{limit}} unidades'],
  [
    'errors.product_exceeds_sale_limit',
    { limit: "$& <b> & **{{limit}}** $'" },
    "Oferta limitada a $& <b> & **{{limit}}** $' unidades",
  ],
  ['{{ toString }}', {}, '{{ toString }}'],

  // Plurals: in Portuguese, zero is singular
  ['component.stores_list.store', { count: 0 }, '0 Loja'],
  ['component.stores_list.store', { count: 1 }, '1 Loja'],
  ['component.stores_list.store', { count: 2 }, '2 Lojas'],
  ['component.stores_list.store', { count: '2' }, '2 Loja'],
  ['date.today', { count: 2 }, 'Hoje'],

  // Unknown keys are returned as they are
  ['component.shortcut.unheard_of', undefined, 'component.shortcut.unheard_of'],
  ['Cupom de {{ kind }}', { kind: 'Desconto' }, 'Cupom de Desconto'],
  ['screen', undefined, 'screen'],
  ['component.stores_list', { count: 2 }, 'component.stores_list'],
  ['constructor', undefined, 'constructor'],
  ['lang.length', undefined, 'lang.length'],
  ['date.weekdays.length', undefined, 'date.weekdays.length'],
  ['date.weekdays.map', undefined, 'date.weekdays.map'],
  ['date.weekdays.8', undefined, 'date.weekdays.8'],
  ['lang.', undefined, 'lang.'],
])('the key %j with the values %j gives %j', (key, values, expected) => {
  // The cast admits keys that the types would reject. 'date.weekdays.length' is an own entry of
  // the list, but it leads to a number and so the key comes back; 'lang.length' fails earlier,
  // since a string has no entries to follow.
  expect(translate(key as TranslationKey, values)).toBe(expected);
});

test('the key of a list returns the whole list', () => {
  expect(translate('screen.voucher_activation.balance_labels')).toEqual([
    'Seu saldo',
    'Preço do voucher',
    'Saldo restante',
  ]);
  // The months are a single text separated by commas, not a list, so index 2 is the third month.
  expect(translate('date.months').split(',')[2]).toBe('Março');
});

test('a text can be filled in a second pass', () => {
  // Without values, placeholders stay in the text, which is what makes the second pass possible.
  const first = translate('component.voice_recognizer.inactive_sheet.message.main');
  expect(first).toContain('{{permissionText}}');
  // The text isn't a key, so `translate` falls back to the text itself and fills it.
  expect(translate(keyFromData(first), { permissionText: 'microfone' })).toContain('microfone');
});

test('the date helpers and the speech recognition use the same language', () => {
  // Only the part before the hyphen is compared: 'pt-BR' gives 'pt'.
  expect(currentLanguage().split('-')[0]).toBe(translate('lang'));
});
