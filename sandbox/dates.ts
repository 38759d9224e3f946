// Swedish dates have the API's format. One shared formatter keeps the start fast.
const formatter = new Intl.DateTimeFormat('sv-SE', {
  timeZone: 'America/Sao_Paulo',
  dateStyle: 'short',
  timeStyle: 'medium',
});

/** Returns the current time in São Paulo, such as "2026-05-31T18:30:00". */
export const now = () => formatter.format().replace(' ', 'T');

/** Returns the date this many days from today (in the past if negative), as yyyy-MM-dd. */
export function day(days = 0) {
  const date = new Date(`${now().slice(0, 10)}T00:00:00Z`);
  date.setUTCDate(date.getUTCDate() + days);
  return date.toISOString().slice(0, 10);
}

/** Returns a time (HH:mm) on that day, in the format of `now`. */
export const dayAt = (days: number, time: string) => `${day(days)}T${time}:00`;

/** Returns a calendar day as the API writes it: midnight UTC, which in São Paulo is still the evening before. */
export const midnight = (days: number) => `${day(days)}T00:00:00.000Z`;
