import { translate } from '@/translations';
import { masks } from '@/utils/masks';

const WHATSAPP = 'https://wa.me';

/** Returns the digits of a phone number with its country code, which stores may have written or left out. */
export function parsePhoneNumberWithCountryCode(value?: string | null): string {
  const digits = masks.onlyNumbers(value ?? '');
  // 55 is also an area code: only the length tells them apart.
  const hasCountryCode = value?.trim().startsWith('+') || /^55\d{10,11}$/.test(digits);
  // The zero before an area code is only dialled within the country.
  return digits && !hasCountryCode ? `55${digits.replace(/^0+/, '')}` : digits;
}

/** Nationwide numbers, such as 0800 777 1234 and 4004 1234. They only work without the country code. */
const nationwide = /^(?:55(?=0))?(0\d00\d{6,7}|[34]0\d{6})$/;

/** Returns a link that opens the dialler; empty without a number. */
export function phoneLink(phone?: string | null): string {
  const [, nationwideNumber] = nationwide.exec(masks.onlyNumbers(phone ?? '')) ?? [];
  if (nationwideNumber) return `tel:${nationwideNumber}`;
  const number = parsePhoneNumberWithCountryCode(phone);
  return number && `tel:+${number}`;
}

/** Returns a link that opens a chat with a prefilled message; empty without a number. */
export function whatsappLink(phone?: string | null): string {
  const number = parsePhoneNumberWithCountryCode(phone);
  const text = encodeURIComponent(translate('screen.store_forms.whatsapp_message'));
  return number && `${WHATSAPP}/${number}?text=${text}`;
}
