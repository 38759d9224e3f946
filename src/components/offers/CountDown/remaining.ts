import { parseISO } from 'date-fns/parseISO';
import { twoDigits } from '@/utils/twoDigits';

/** Whole seconds until a moment; null for an invalid date. */
export function secondsUntil(moment: string | null, now = Date.now()) {
  const end = moment ? parseISO(moment).getTime() : NaN;
  return Number.isNaN(end) ? null : Math.floor((end - now) / 1000);
}

/** "1D:01Hrs" from a day on, else "23:59:59". */
export function formatTime(seconds: number) {
  const hours = Math.floor(seconds / 3600);
  if (hours >= 24) return `${Math.floor(hours / 24)}D:${twoDigits(hours % 24)}Hrs`;
  return [hours, Math.floor(seconds / 60) % 60, seconds % 60].map(twoDigits).join(':');
}
