import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { toServerDay } from '@/utils/toServerTime';
import { useOnFocus } from './useOnFocus';
import { useOnForeground } from './useOnForeground';

const currentDay = () => toServerDay(Date.now());

/** Returns the device's calendar day, read again on each return to the screen or to an app that has slept overnight. */
export function useToday() {
  const { isFocused } = useNavigation();
  const [today, setToday] = useState(currentDay);
  // A covered screen waits: a home that remounts beneath the order review would open it again.
  const update = () => {
    if (isFocused()) setToday(currentDay());
  };
  useOnFocus(update);
  useOnForeground(update);
  return today;
}
