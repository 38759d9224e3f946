import { translate } from '@/translations';
import { masks } from '@/utils/masks';

const WHATSAPP = 'https://wa.me';

/** The digits that reach a phone from anywhere; stores write their numbers with the country's code or without. */
export function parsePhoneNumberWithCountryCode(value?: string | null): string {
  const digits = masks.onlyNumbers(value ?? '');
  // 55 is an area code too: only the length tells.
  const hasCountry = value?.trim().startsWith('+') || /^55\d{10,11}$/.test(digits);
  return digits && !hasCountry ? `55${digits}` : digits;
}

/** Opens the dialler. Without a number there's no link. */
export function phoneLink(phone?: string | null): string {
  const number = parsePhoneNumberWithCountryCode(phone);
  return number && `tel:+${number}`;
}

/** Opens a chat with its first words written. Without a number there's no link. */
export function whatsappLink(phone?: string | null): string {
  const number = parsePhoneNumberWithCountryCode(phone);
  const text = encodeURIComponent(translate('screen.store_forms.whatsapp_message'));
  return number && `${WHATSAPP}/${number}?text=${text}`;
}
