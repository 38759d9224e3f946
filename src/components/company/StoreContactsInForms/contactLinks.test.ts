/*
 * Checks how phone numbers as stores write them become digits to dial and links to open. The cases
 * cover country codes, area codes, several numbers in one text and missing numbers.
 */
import { parsePhoneNumberWithCountryCode, phoneLink, whatsappLink } from './contactLinks';

// An extension can make a number look as if it had a country code: "(55) 3555-0100, ramal 12" has
// the 12 digits 553555010012, which begin with 55. Cutting the text to its first number leaves
// 5535550100, whose 55 is the area code, so another 55 goes in front.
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
  // Of several numbers, the first counts.
  ['(19) 3555-0100 / 3555-0200', '551935550100'],
  ['+55 19 9 5550-0100 ou (19) 3555-0200', '5519955500100'],
  ['(55) 3555-0100, ramal 12', '555535550100'],
  ['19 35550100 19 35550200', '551935550100'],
  ['', ''],
  [null, ''],
])('%s is dialled as %s', (written, digits) => expect(parsePhoneNumberWithCountryCode(written)).toBe(digits));

test.each([
  ['1935550100', 'tel:+551935550100'],
  // Nationwide numbers, and those without an area code, only work without the country code.
  ['0800 777 1234', 'tel:08007771234'],
  ['+55 0800 777 1234', 'tel:08007771234'],
  ['0800 777 1234 / (19) 3555-0100', 'tel:08007771234'],
  ['4004-1234', 'tel:40041234'],
  ['3555-0100 / 3555-0200', 'tel:35550100'],
  ['95550-0100', 'tel:955500100'],
])('the link for %s is %s', (written, link) => expect(phoneLink(written)).toBe(link));

// `searchParams` decodes the text again, so accents and spaces must survive the round trip.
test('without a number there is no link; the text of a chat is encoded', () => {
  expect([phoneLink(null), whatsappLink('')]).toEqual(['', '']);
  const { pathname, searchParams } = new URL(whatsappLink('19955500100'));
  expect([pathname, searchParams.get('text')]).toEqual([
    '/5519955500100',
    'Olá, gostaria de mais informações sobre...',
  ]);
});
