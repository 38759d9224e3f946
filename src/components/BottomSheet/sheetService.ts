import type { ComponentType } from 'react';
import type { BottomSheetProps } from './BottomSheet';

export interface CustomSheet extends Pick<
  BottomSheetProps,
  'title' | 'titleColor' | 'snapPoints' | 'enableDynamicSizing' | 'scrollable' | 'isClosable'
> {
  /** A component without props. It renders outside the screen's contexts: close over whatever it needs from them. */
  content: ComponentType;
  /** Runs once when the sheet closes, for whatever reason; also when another one replaces it. */
  onClose?: () => void;
}

export interface ActionSheet {
  /** Translation key of the question. */
  title: string;
  /** If it fails, it has to tell the shopper itself. */
  action: () => Promise<unknown>;
  backgroundButton?: 'primary' | 'secondary';
  /** Translation key of the confirming button. */
  buttonTitle: string;
}

export type CurrentSheet = { key: number } & (({ kind: 'custom' } & CustomSheet) | ({ kind: 'action' } & ActionSheet));

export interface SheetService {
  showBottomSheet: (sheet: CustomSheet) => void;
  /** Asks for confirmation. If it's called while such a sheet is open, it closes that one instead. */
  showBottomSheetAction: (sheet: ActionSheet) => void;
  handleCloseBottomSheet: () => void;
  /** Closes this sheet, but not one that has replaced it. */
  closeOnly: (sheet: CurrentSheet) => void;
}

/** Creates a service that shows one sheet at a time. `onChange` is called with the sheet to show, or with null. */
export function createSheetService(onChange: (sheet: CurrentSheet | null) => void): SheetService {
  let current: CurrentSheet | null = null;
  let key = 0;

  const change = (next: CurrentSheet | null) => {
    const previous = current;
    current = next;
    onChange(next);
    if (previous?.kind === 'custom') previous.onClose?.();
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
