import { useState } from 'react';
import type { Changes } from './records';

const afterNextFrame = () => new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)));

/**
 * Lets a touched control show its change a frame ahead of the offer's record, for which every list that holds the offer
 * is read anew. After that it's the record's again, and so follows a refusal.
 */
export function useAhead() {
  const [ahead, setAhead] = useState<Changes>();
  const showAhead = async (changes: Changes, changeRecord: () => void) => {
    setAhead(changes);
    await afterNextFrame();
    changeRecord();
    await afterNextFrame();
    setAhead((last) => (last === changes ? undefined : last));
  };
  return [ahead, showAhead] as const;
}
