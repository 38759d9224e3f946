import { twoDigits } from './twoDigits';

/** "2026-12-26", by the device's calendar. */
export function writtenDay(time: Date | number) {
  const date = new Date(time);
  return `${date.getFullYear()}-${twoDigits(date.getMonth() + 1)}-${twoDigits(date.getDate())}`;
}

let inSaoPaulo: Intl.DateTimeFormat | undefined;

/** "2026-12-26 05:50:30" in São Paulo. Swedish writes times as back ends read them. */
export function writtenTime(time: Date | number) {
  // Made once: a formatter costs more than everything that it will ever write here.
  inSaoPaulo ??= new Intl.DateTimeFormat('sv-SE', {
    timeZone: 'America/Sao_Paulo',
    dateStyle: 'short',
    timeStyle: 'medium',
  });
  return inSaoPaulo.format(time);
}
