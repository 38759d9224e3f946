import type { ReactNode } from 'react';

export interface SheetFrameProps {
  open: boolean;
  /** Called when the shopper wants it gone: by the backdrop, by pulling it down, by Escape or the back key. */
  onDismiss: () => void;
  /** Without it only the code can close the sheet. */
  isClosable: boolean;
  /** Runs once the sheet stands open. */
  onOpened?: () => void;
  /** Heights at which it rests, lowest first, as parts of the window. Without them it's as high as its content. */
  snapPoints?: `${number}%`[];
  /** The most that a sheet as high as its content takes. */
  maxHeight?: number;
  /** Whether the grip moves the sheet. */
  isGripActive?: boolean;
  /** What a screen reader calls it. */
  label: string;
  /** In the browser the sheet is pulled by it. */
  header: ReactNode;
  children: ReactNode;
}
