import type { ReactElement } from 'react';

export interface MainAreaProps {
  /** The screen's first-level heading, if no header shows one. */
  heading?: string;
  children: ReactElement;
}

/** Does nothing on phones: they move a screen reader to a new screen by themselves. */
export const MainArea = ({ children }: MainAreaProps) => children;
