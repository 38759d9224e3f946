import { twoDigits } from './twoDigits';

/** "2026-12-26", by the device's calendar. */
export function writtenDay(time: Date | number) {
  const date = new Date(time);
  return `${date.getFullYear()}-${twoDigits(date.getMonth() + 1)}-${twoDigits(date.getDate())}`;
}

let inSaoPaulo: Intl.DateTimeFormat | undefined;

/** "2026-12-26 05:50:30" in São Paulo. Swedish writes times as back ends read them. */
export function writtenTime(time: Date | number) {
  // Made once: a formatter costs more than everything that it will ever write here. It names each part, because not every
  // Hermes knows `dateStyle` and `timeStyle`: without them the hour would be missing.
  inSaoPaulo ??= new Intl.DateTimeFormat('sv-SE', {
    timeZone: 'America/Sao_Paulo',
    year: 'numeric',
    ...{ month: '2-digit', day: '2-digit', hour: '2-digit', minute: '2-digit', second: '2-digit' },
  });
  return inSaoPaulo.format(time);
}
