import { memo, type ReactNode } from 'react';

interface FreezeProps {
  isFrozen: boolean;
  children: ReactNode;
}

/** Keeps rendering a closing sheet's last content: its parent may already have cleared it. */
export const Freeze = memo(
  ({ children }: FreezeProps) => children,
  (_, { isFrozen }) => isFrozen,
);
Freeze.displayName = 'Freeze';
