import type { ReactElement } from 'react';

/** Phones move a screen reader to a new screen by themselves. */
export const MainArea = ({ children }: { children: ReactElement }) => children;
