import type { ReactNode } from 'react';

export interface LayerProps {
  /** Called by Escape, Android's back key and the browser's Back. It makes the layer a dialog: nothing below can be reached. */
  onBack?: () => void;
  /** False while a dialog goes away: what's below is in reach again. */
  isActive?: boolean;
  /** What a screen reader calls the dialog. */
  label?: string;
  children: ReactNode;
}
