import { memo, type ReactNode } from 'react';

interface StillProps {
  isStill: boolean;
  children: ReactNode;
}

/** Stays as it last was while a sheet goes away: its owner may have dropped already what it showed. */
export const Still = memo(
  ({ children }: StillProps) => children,
  (_, { isStill }) => isStill,
);
Still.displayName = 'Still';
