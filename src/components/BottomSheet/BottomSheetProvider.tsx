/*
 * Keeps one shared sheet in state and gives the code below it a service to open and close it. The
 * service sets the state, and the provider renders a custom sheet or a confirmation from it.
 * Service and open flag travel in separate contexts, so code that reads just the service isn't
 * redrawn when a sheet opens or closes.
 */
import { useEffect, useState, type PropsWithChildren } from 'react';
import { lazyComponent } from '@/components/Deferred/lazyComponent';
import { usePreload } from '@/components/Deferred/usePreload';
import { useCloseWithRoute } from '@/hooks/useCloseWithRoute';
import { hideKeyboard } from './hideKeyboard';
import { createSheetService, type CurrentSheet } from './sheetService';
import { IsSheetOpenContext, SheetServiceContext } from './useBottomSheet';

const BottomSheet = lazyComponent(() => import('./BottomSheet').then(({ BottomSheet }) => BottomSheet));
const ActionContent = lazyComponent(() => import('./ActionContent').then(({ ActionContent }) => ActionContent));

/** Holds the shared sheet that any code can open, and renders it above its children. */
export function BottomSheetProvider({ children }: PropsWithChildren) {
  const [sheet, setSheet] = useState<CurrentSheet | null>(null);
  const [service] = useState(() => createSheetService(setSheet));
  usePreload([BottomSheet, ActionContent]);
  useCloseWithRoute(sheet !== null, service.handleCloseBottomSheet);
  // Keeps the last sheet's content while it closes.
  const [last, setLast] = useState(sheet);
  // Set during rendering, so React starts over with the new sheet before anything is drawn; an
  // effect would first show the old content as open. A null `sheet` leaves `last` as it is.
  if (sheet && sheet !== last) setLast(sheet);

  useEffect(() => {
    if (!sheet) return;
    // A field on the screen below may still be opening the keyboard.
    const timers = [100, 250].map((delay) => setTimeout(hideKeyboard, delay));
    // A sheet that closes or is replaced sooner cancels its timers, so a field focused after that
    // keeps its keyboard.
    return () => timers.forEach(clearTimeout);
  }, [sheet]);

  // Bound to the sheet of this render: a confirmation whose action settles late names its own
  // sheet, and a newer one stays open.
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
            enableDynamicSizing={last.enableDynamicSizing}
            scrollable={last.scrollable}
            isClosable={last.isClosable}
          >
            <last.content key={last.key} />
          </BottomSheet>
        )}
        {last?.kind === 'action' && (
          <BottomSheet open={sheet !== null} onClose={close} label={last.title} enableDynamicSizing>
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
