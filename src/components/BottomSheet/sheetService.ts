import type { ComponentType } from 'react';
import type { BottomSheetProps } from './BottomSheet';

export interface CustomSheet extends Pick<
  BottomSheetProps,
  'title' | 'titleColor' | 'snapPoints' | 'enableDynamicSizing' | 'scrollable' | 'isClosable'
> {
  /** A component without props. It stands outside the screen: what it shows of a screen's context is handed to it. */
  content: ComponentType;
  /** Runs once, however the sheet ends; also when another takes its place. */
  onClose?: () => void;
}

export interface ActionSheet {
  /** Translation key of the question. */
  title: string;
  /** Reports its own failures. */
  action: () => Promise<unknown>;
  backgroundButton?: 'primary' | 'secondary';
  /** Translation key of the confirming button. */
  buttonTitle: string;
}

export type ShownSheet = { key: number } & (({ kind: 'custom' } & CustomSheet) | ({ kind: 'action' } & ActionSheet));

export interface SheetService {
  showBottomSheet: (sheet: CustomSheet) => void;
  /** Asks before something is done. While such a question shows, a second one closes it. */
  showBottomSheetAction: (sheet: ActionSheet) => void;
  handleCloseBottomSheet: () => void;
  /** Closes this very sheet and leaves a later one alone. */
  closeOnly: (sheet: ShownSheet) => void;
}

/** One sheet at a time. `draw` gets the sheet that shows from now on, or none. */
export function createSheetService(draw: (sheet: ShownSheet | null) => void): SheetService {
  let current: ShownSheet | null = null;
  let key = 0;

  const change = (next: ShownSheet | null) => {
    const ended = current;
    current = next;
    draw(next);
    if (ended?.kind === 'custom') ended.onClose?.();
  };

  return {
    showBottomSheet: (sheet) => change({ key: ++key, kind: 'custom', ...sheet }),
    showBottomSheetAction: (sheet) =>
      change(current?.kind === 'action' ? null : { key: ++key, kind: 'action', ...sheet }),
    handleCloseBottomSheet: () => change(null),
    closeOnly: (sheet) => {
      if (sheet === current) change(null);
    },
  };
}
