// The Swedish way to write a date is the wire's way, and one formatter for all keeps the start quick.
const clock = new Intl.DateTimeFormat('sv-SE', {
  timeZone: 'America/Sao_Paulo',
  dateStyle: 'short',
  timeStyle: 'medium',
});

/** This moment in São Paulo, such as "2026-05-31T18:30:00". */
export const now = () => clock.format().replace(' ', 'T');

/** The calendar day so many days from today (before it when negative), as yyyy-MM-dd. */
export function day(days = 0) {
  const date = new Date(`${now().slice(0, 10)}T00:00:00Z`);
  date.setUTCDate(date.getUTCDate() + days);
  return date.toISOString().slice(0, 10);
}

/** That day at a time of day, written as `now` writes one. */
export const dayAt = (days: number, time: string) => `${day(days)}T${time}:00`;

/** A calendar day where no time counts: midnight UTC, which must not become the day before. */
export const midnight = (days: number) => `${day(days)}T00:00:00.000Z`;
