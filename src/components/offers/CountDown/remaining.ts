import { parseISO } from 'date-fns/parseISO';
import { twoDigits } from '@/utils/twoDigits';

/** Returns the whole seconds until this time, or null if it's invalid. */
export function secondsUntil(time: string | null, now = Date.now()) {
  const end = time ? parseISO(time).getTime() : NaN;
  return Number.isNaN(end) ? null : Math.floor((end - now) / 1000);
}

/** Formats a day or more as "1D:01Hrs", and less as "23:59:59". */
export function formatTime(seconds: number) {
  const hours = Math.floor(seconds / 3600);
  if (hours >= 24) return `${Math.floor(hours / 24)}D:${twoDigits(hours % 24)}Hrs`;
  return [hours, Math.floor(seconds / 60) % 60, seconds % 60].map(twoDigits).join(':');
}
