import { useEffect, useState, type PropsWithChildren } from 'react';
import { ActionContent } from './ActionContent';
import { BottomSheet } from './BottomSheet';
import { hideKeyboard } from './hideKeyboard';
import { createSheetService, type ShownSheet } from './sheetService';
import { IsSheetOpenContext, SheetServiceContext } from './useBottomSheet';

/** Holds the one sheet that any code can open, and draws it above everything inside. */
export function BottomSheetProvider({ children }: PropsWithChildren) {
  const [sheet, setSheet] = useState<ShownSheet | null>(null);
  const [service] = useState(() => createSheetService(setSheet));
  // A closing sheet keeps its look until it's gone.
  const [last, setLast] = useState(sheet);
  if (sheet && sheet !== last) setLast(sheet);

  useEffect(() => {
    if (!sheet) return;
    // A field of the screen below may still be asking for it.
    const timers = [100, 250].map((delay) => setTimeout(hideKeyboard, delay));
    return () => timers.forEach(clearTimeout);
  }, [sheet]);

  const close = () => last && service.closeOnly(last);
  return (
    <SheetServiceContext value={service}>
      <IsSheetOpenContext value={sheet !== null}>
        {children}
        {last?.kind === 'custom' && (
          <BottomSheet
            open={sheet !== null}
            onClose={close}
            title={last.title}
            titleColor={last.titleColor}
            snapPoints={last.snapPoints ?? ['50%']}
            isClosable={last.isClosable}
          >
            <last.content key={last.key} />
          </BottomSheet>
        )}
        {last?.kind === 'action' && (
          <BottomSheet open={sheet !== null} onClose={close} snapPoints={['25%', '35%']}>
            <ActionContent
              key={last.key}
              title={last.title}
              action={last.action}
              buttonTitle={last.buttonTitle}
              backgroundButton={last.backgroundButton}
              onClose={close}
            />
          </BottomSheet>
        )}
      </IsSheetOpenContext>
    </SheetServiceContext>
  );
}
