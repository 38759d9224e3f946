import type { ReactNode } from 'react';

export interface LayerProps {
  /**
   * Called on Escape, Android's back button, VoiceOver's gesture for "back" and the browser's Back. It turns the layer
   * into a dialog, which blocks everything below it.
   */
  onBack?: () => void;
  /** False while a dialog closes: what's below can be used again. */
  isActive?: boolean;
  /** The dialog's name for screen readers. */
  label?: string;
  children: ReactNode;
}
