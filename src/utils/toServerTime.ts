import { twoDigits } from './twoDigits';

/** Formats a day as "2026-12-26", in the device's time zone. */
export function toServerDay(time: Date | number) {
  const date = new Date(time);
  return `${date.getFullYear()}-${twoDigits(date.getMonth() + 1)}-${twoDigits(date.getDate())}`;
}

let inSaoPaulo: Intl.DateTimeFormat | undefined;

/**
 * Formats a time as "2026-12-26 05:50:30", in São Paulo's time zone, as the back end expects. Swedish has this format.
 */
export function toServerTime(time: Date | number) {
  // Created once, because a formatter is expensive. It names each part, because not every Hermes knows `dateStyle` and
  // `timeStyle`: where they're ignored, the hour would be missing.
  inSaoPaulo ??= new Intl.DateTimeFormat('sv-SE', {
    timeZone: 'America/Sao_Paulo',
    year: 'numeric',
    ...{ month: '2-digit', day: '2-digit', hour: '2-digit', minute: '2-digit', second: '2-digit' },
  });
  return inSaoPaulo.format(time);
}
