import type { Locale } from 'date-fns';
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { format } from 'date-fns/format';
import { isToday } from 'date-fns/isToday';
import { isValid } from 'date-fns/isValid';
import { enUS } from 'date-fns/locale/en-US';
import { ptBR } from 'date-fns/locale/pt-BR';
import { parse } from 'date-fns/parse';
import { parseISO } from 'date-fns/parseISO';
import { keyFromData, translate } from '@/translations';

const DAY = 24 * 60 * 60 * 1000;
const SERVER_FORMAT = 'yyyy-MM-dd';
const DISPLAY_FORMAT = 'dd/MM/yyyy';

export const localeDate: Locale = translate('lang') === 'pt' ? ptBR : enUS;

export const dateHelper = {
  /** Reads the day of a date or a date-time. */
  parseDate: (text: string, pattern = SERVER_FORMAT) => parse(text.split('T')[0]!, pattern, new Date()),

  /** Returns "Hoje" or the name of the weekday. */
  weekday(text: string, pattern?: string) {
    const date = dateHelper.parseDate(text, pattern);
    if (!isValid(date)) return '';
    return isToday(date) ? translate('date.today') : translate(keyFromData(`weekdays.${date.getDay()}`));
  },

  isMoreRecentThanNumberOfDays: (time: number, days: number) => Date.now() - time < days * DAY,

  /** Returns an empty string for an invalid date. */
  format: (date: Date, pattern = DISPLAY_FORMAT) =>
    isValid(date) ? format(date, pattern, { locale: localeDate }) : '',

  formatFromString: (text?: string | null, pattern?: string) =>
    text ? dateHelper.format(parseISO(text), pattern) : '',

  convert: (text?: string | null, input?: string, output?: string) =>
    text ? dateHelper.format(dateHelper.parseDate(text, input), output) : '',

  /** Returns the number of calendar days from b to a. */
  differenceInDays: differenceInCalendarDays as (a: Date, b: Date) => number,
};

/** Formats a time as "09:05". */
export const formatHours = (time: string | number) =>
  dateHelper.format(typeof time === 'number' ? new Date(time) : parseISO(time), 'HH:mm');
