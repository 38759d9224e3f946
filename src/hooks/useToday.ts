import { useState } from 'react';
import { toServerDay } from '@/utils/toServerTime';
import { useOnForeground } from './useOnForeground';

const currentDay = () => toServerDay(Date.now());

/** Returns the device's calendar day, read again on each return to the app: phones keep a sleeping one for days. */
export function useToday() {
  const [today, setToday] = useState(currentDay);
  useOnForeground(() => setToday(currentDay()));
  return today;
}
