import { translate } from '@/translations';
import { masks } from '@/utils/masks';

const WHATSAPP = 'https://wa.me';

/** The digits that reach a phone from anywhere; stores write their numbers with the country's code or without. */
export function parsePhoneNumberWithCountryCode(value?: string | null): string {
  const digits = masks.onlyNumbers(value ?? '');
  // 55 is an area code too: only the length tells.
  const hasCountry = value?.trim().startsWith('+') || /^55\d{10,11}$/.test(digits);
  // The zero before an area code is for calls within the country.
  return digits && !hasCountry ? `55${digits.replace(/^0+/, '')}` : digits;
}

/** Numbers for the whole country, such as 0800 777 1234 and 4004 1234: they are reached only without its code. */
const nationwide = /^(?:55(?=0))?(0\d00\d{6,7}|[34]0\d{6})$/;

/** Opens the dialler. Without a number there's no link. */
export function phoneLink(phone?: string | null): string {
  const [, own] = nationwide.exec(masks.onlyNumbers(phone ?? '')) ?? [];
  if (own) return `tel:${own}`;
  const number = parsePhoneNumberWithCountryCode(phone);
  return number && `tel:+${number}`;
}

/** Opens a chat with its first words written. Without a number there's no link. */
export function whatsappLink(phone?: string | null): string {
  const number = parsePhoneNumberWithCountryCode(phone);
  const text = encodeURIComponent(translate('screen.store_forms.whatsapp_message'));
  return number && `${WHATSAPP}/${number}?text=${text}`;
}
