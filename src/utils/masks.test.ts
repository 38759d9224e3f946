/*
 * Checks the masks in two ways. Typing feeds each result back into the mask with the next key, so
 * a mask must cope with its own separators and with every unfinished text; pasting passes the
 * whole text at once.
 */
import { masks } from './masks';

/** Returns the text of a field after these keys have been typed into it. */
const type = (mask: (text: string) => string, keys: string) => [...keys].reduce((text, key) => mask(text + key), '');

// "1/2030" shows the steps: "1/" is filled up to "01", "01/20" still counts as a year, and the
// next 3 makes it "01/3". In "1234567maria@…", the first letter turns "123.456.7" back into
// "1234567". The phone 559749281071 keeps its 55, because the 4 after "97" is neither 3 nor 9, and
// loses its twelfth digit; 559132223333 has a 3 there, so its 55 goes as the country code.
test.each([
  ['cpf', '5299822472599', '529.982.247-25'],
  ['cpf', '5299', '529.9'],
  ['cnpj', '11222333000181', '11.222.333/0001-81'],
  ['cep', '01310100', '01310-100'],
  ['creditCard', '4111111111111111', '4111 1111 1111 1111'],
  // American Express numbers have 15 digits.
  ['creditCard', '378282246310005', '3782 8224 6310 005'],
  ['date', '31122000', '31/12/2000'],
  ['date', '1/2/2000', '01/02/2000'],
  ['expirationDate', '0130', '01/30'],
  ['expirationDate', '1/2030', '01/30'],
  ['phone', '1133334444', '(11) 3333-4444'],
  ['phone', '11999998888', '(11) 99999-8888'],
  ['phone', '55999998888', '(55) 99999-8888'],
  ['phone', '559749281071', '(55) 97492-8107'],
  ['phone', '559132223333', '(91) 3222-3333'],
  ['phone', '019977776666', '(19) 97777-6666'],
  ['phone', '08001234567', '(08) 00123-4567'],
  ['phone', '+55 11 99999-8888', '(11) 99999-8888'],
  ['phone', '+55 91 99999-8888', '(91) 99999-8888'],
  ['currency', '1234', 'R$ 12,34'],
  ['currency', 'a', 'R$ 0,00'],
  ['onlyNumbers', '12a3', '123'],
  ['noSpecialCharacters', "D'Ávila-Nuñez 12@#", "D'Ávila-Nuñez 12"],
  // Phones turn two spaces into ". ".
  ['noSpecialCharacters', 'Maria. Silva', 'Maria Silva'],
  ['withPunctuation', 'Silva & Filhos Ltda. 12/14, KM 2,5@#', 'Silva & Filhos Ltda. 12/14, KM 2,5'],
  ['username', '52998224725', '529.982.247-25'],
  ['username', '11222333000181', '11.222.333/0001-81'],
  ['username', 'joao.silva-7@loja.com', 'joao.silva-7@loja.com'],
  ['username', '12.maria@loja.com', '12.maria@loja.com'],
  ['username', '1234567maria@loja.com', '1234567maria@loja.com'],
  ['cpfAndEmail', '52998224725', '529.982.247-25'],
  ['cpfAndEmail', '5511999998888@loja.com', '5511999998888@loja.com'],
] as const)('%s: typing "%s" gives "%s"', (name, keys, text) => expect(type(masks[name], keys)).toBe(text));

// Here "+55" arrives in one piece and is removed as such; when typed, the plus sign is dropped at
// once and 55 must be recognised by the digits after it. "123.456maria@…" stays as it is, since
// more than two characters follow the number.
test.each([
  ['phone', '+55 11 99999-8888', '(11) 99999-8888'],
  ['phone', '+55 (11) 3333-4444', '(11) 3333-4444'],
  ['phone', '+55 (019) 97777-6666', '(19) 97777-6666'],
  ['expirationDate', '01/2030', '01/30'],
  ['username', '123.456maria@loja.com', '123.456maria@loja.com'],
  ['cpf', 'CPF 529 982 247 25', '529.982.247-25'],
  ['cep', '', ''],
] as const)('%s: pasting "%s" gives "%s"', (name, pasted, text) => expect(masks[name](pasted)).toBe(text));

test('a field that only accepts tax numbers drops letters', () => {
  // Without e-mail addresses the "a" is dropped at once, so the digits after it continue the
  // number.
  expect(type((text) => masks.username(text, false), '5a29982247-25')).toBe('529.982.247-25');
});
