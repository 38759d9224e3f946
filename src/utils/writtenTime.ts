/** "2026-12-26 05:50:30", here or in another time zone. Swedish writes times as back ends read them. */
export const writtenTime = (time: Date | number, timeZone?: string) =>
  new Date(time).toLocaleString('sv-SE', { timeZone });

/** "2026-12-26" */
export const writtenDay = (time: Date | number) => writtenTime(time).slice(0, 10);
