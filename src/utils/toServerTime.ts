import { twoDigits } from './twoDigits';

/** "2026-12-26", by the device's calendar. */
export function toServerDay(time: Date | number) {
  const date = new Date(time);
  return `${date.getFullYear()}-${twoDigits(date.getMonth() + 1)}-${twoDigits(date.getDate())}`;
}

let inSaoPaulo: Intl.DateTimeFormat | undefined;

/** "2026-12-26 05:50:30" in São Paulo: the format that the back end expects, which happens to be the Swedish one. */
export function toServerTime(time: Date | number) {
  // Created once, because a formatter is expensive. It names each part, since not every Hermes knows `dateStyle` and
  // `timeStyle`: without them the hour would be missing.
  inSaoPaulo ??= new Intl.DateTimeFormat('sv-SE', {
    timeZone: 'America/Sao_Paulo',
    year: 'numeric',
    ...{ month: '2-digit', day: '2-digit', hour: '2-digit', minute: '2-digit', second: '2-digit' },
  });
  return inSaoPaulo.format(time);
}
