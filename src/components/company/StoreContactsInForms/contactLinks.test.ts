import { parsePhoneNumberWithCountryCode, phoneLink, whatsappLink } from './contactLinks';

test.each([
  ['(19) 3555-0100', '551935550100'],
  ['19 95550-0100', '5519955500100'],
  ['+55 (19) 3555-0100', '551935550100'],
  ['5519955500100', '5519955500100'],
  // These two have the area code 55.
  ['(55) 3555-0100', '555535550100'],
  ['55955500100', '5555955500100'],
  ['+351 210 000 000', '351210000000'],
  ['(019) 3555-0100', '551935550100'],
  ['', ''],
  [null, ''],
])('%s is dialled as %s', (written, digits) => expect(parsePhoneNumberWithCountryCode(written)).toBe(digits));

test('without a number there is no link; nationwide numbers get no country code; the text of a chat is encoded', () => {
  expect([phoneLink(null), whatsappLink('')]).toEqual(['', '']);
  expect(phoneLink('1935550100')).toBe('tel:+551935550100');
  for (const written of ['0800 777 1234', '+55 0800 777 1234']) expect(phoneLink(written)).toBe('tel:08007771234');
  expect(phoneLink('4004-1234')).toBe('tel:40041234');
  const { pathname, searchParams } = new URL(whatsappLink('19955500100'));
  expect([pathname, searchParams.get('text')]).toEqual([
    '/5519955500100',
    'Olá, gostaria de mais informações sobre...',
  ]);
});
