import { TZDate } from '@date-fns/tz';
import { addDays, format } from 'date-fns';

const inSaoPaulo = (days: number) => addDays(TZDate.tz('America/Sao_Paulo'), days);

/** The calendar day so many days from today (before it when negative), as yyyy-MM-dd. */
export const day = (days = 0) => format(inSaoPaulo(days), 'yyyy-MM-dd');

/** That day at a time of day, such as "2026-05-31T18:30:00". */
export const dayAt = (days: number, time: string) => `${day(days)}T${time}:00`;

/** This moment, written as `dayAt` writes one. */
export const now = () => format(inSaoPaulo(0), "yyyy-MM-dd'T'HH:mm:ss");

/** A calendar day where no time counts: midnight UTC, which must not become the day before. */
export const midnight = (days: number) => `${day(days)}T00:00:00.000Z`;
