import type { ReactNode } from 'react';

export interface SheetFrameProps {
  open: boolean;
  /** Called when the shopper dismisses it: by the backdrop, by dragging it down, by Escape or the back button. */
  onDismiss: () => void;
  /** If false, only code can close the sheet. */
  isClosable: boolean;
  /** Runs when the sheet has finished opening. */
  onOpened?: () => void;
  /** The heights that it snaps to, lowest first, in percent of the window. Without them it fits its content. */
  snapPoints?: `${number}%`[];
  /** The maximum height of a sheet that fits its content. */
  maxHeight?: number;
  /** Whether the sheet can be dragged by its handle. */
  isHandleActive?: boolean;
  /** The dialog's name for screen readers. */
  label: string;
  /** In browsers the sheet is dragged by its header. */
  header: ReactNode;
  children: ReactNode;
}
