import type { ReactNode } from 'react';

export interface LayerProps {
  /** Makes it a dialog: what the way back does (Escape, the Android back key). Nothing below it can be reached then. */
  onBack?: () => void;
  /** False while a dialog goes away: what's below is in reach again. */
  isActive?: boolean;
  /** What a screen reader calls the dialog. */
  label?: string;
  children: ReactNode;
}
