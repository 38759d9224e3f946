/** Matches anything that looks like an e-mail address. Only sending a message to it shows whether it exists. */
export const emailRegex = /^[^\s@]+@([^\s@.]+\.)+[^\s@.]{2,}$/;

const digitsOf = (text: string) => text.replace(/\D/g, '');
const isOneDigitRepeated = (digits: string) => /^(\d)\1*$/.test(digits);

/**
 * Returns the check digit that follows these digits. Their weights run from the last digit backwards: from 2 to the
 * highest, then from 2 again.
 */
function checkDigit(digits: string, highestWeight: number) {
  const sum = [...digits].reverse().reduce((total, digit, index) => {
    return total + Number(digit) * (2 + (index % (highestWeight - 1)));
  }, 0);
  const remainder = sum % 11;
  return remainder < 2 ? 0 : 11 - remainder;
}

function hasCheckDigits(text: string, length: number, highestWeight: number) {
  const digits = digitsOf(text);
  if (digits.length !== length || isOneDigitRepeated(digits)) return false;
  const base = digits.slice(0, -2);
  const first = checkDigit(base, highestWeight);
  return digits.endsWith(`${first}${checkDigit(`${base}${first}`, highestWeight)}`);
}

/** Checks of Brazilian tax numbers, with or without punctuation. */
export const Validate = {
  cpf: (text: string) => hasCheckDigits(text, 11, 11),
  cnpj: (text: string) => hasCheckDigits(text, 14, 9),
  cpfOrCnpj: (text: string) => Validate.cpf(text) || Validate.cnpj(text),
};
