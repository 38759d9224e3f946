import { memo, type ReactNode } from 'react';

interface FreezeProps {
  isFrozen: boolean;
  children: ReactNode;
}

/** Keeps showing its last content while a sheet closes: its owner may already have cleared it. */
export const Freeze = memo(
  ({ children }: FreezeProps) => children,
  (_, { isFrozen }) => isFrozen,
);
Freeze.displayName = 'Freeze';
