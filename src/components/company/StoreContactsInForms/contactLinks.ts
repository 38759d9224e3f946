import { translate } from '@/translations';
import { masks } from '@/utils/masks';

const WHATSAPP = 'https://wa.me';

/** A number of 8 digits, or of 9 that begin with a 9, after its country code and area code, if it has them. */
const firstNumber = /^\D*(?:55\D*)?(?:0?\d\d\D*)?(?:9\D*)?\d{4}[\s.-]*\d{4}(?!\d)/;

/** Returns the digits of a phone number; of the first one if there are several, as in "(19) 3333-4444 / 3333-5555". */
function digitsOf(phone?: string | null) {
  const text = phone ?? '';
  const digits = masks.onlyNumbers(text);
  return digits.length > 11 ? masks.onlyNumbers(firstNumber.exec(text)?.[0] ?? text) : digits;
}

/** Returns the digits of a phone number with its country code, which stores may have written or left out. */
export function parsePhoneNumberWithCountryCode(value?: string | null): string {
  const digits = digitsOf(value);
  // 55 is also an area code: only the length tells them apart.
  const hasCountryCode = value?.trim().startsWith('+') || /^55\d{10,11}$/.test(digits);
  // The zero before an area code is only dialled within the country.
  return digits && !hasCountryCode ? `55${digits.replace(/^0+/, '')}` : digits;
}

/**
 * Numbers that only work without the country code: nationwide ones, such as 0800 777 1234 and 4004 1234, and those that
 * were written without their area code.
 */
const domestic = /^(?:55(?=0))?(0\d00\d{6,7}|\d{8,9}$)/;

/** Returns a link that opens the dialler; empty without a number. */
export function phoneLink(phone?: string | null): string {
  const [, domesticNumber] = domestic.exec(digitsOf(phone)) ?? [];
  if (domesticNumber) return `tel:${domesticNumber}`;
  const number = parsePhoneNumberWithCountryCode(phone);
  return number && `tel:+${number}`;
}

/** Returns a link that opens a chat with a prefilled message; empty without a number. */
export function whatsappLink(phone?: string | null): string {
  const number = parsePhoneNumberWithCountryCode(phone);
  const text = encodeURIComponent(translate('screen.store_forms.whatsapp_message'));
  return number && `${WHATSAPP}/${number}?text=${text}`;
}
