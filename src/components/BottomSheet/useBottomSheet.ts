import { createContext, useContext } from 'react';
import { requiredContext } from '@/utils/requiredContext';
import type { SheetService } from './sheetService';

/** Opens and closes the shared sheet. Its value is stable, so a sheet that opens doesn't re-render the caller. */
export const [SheetServiceContext, useSheetService] = requiredContext<SheetService>('BottomSheetProvider');
export const IsSheetOpenContext = createContext(false);

/** Like `useSheetService`, but also tells whether the sheet is open, and re-renders when that changes. */
export function useBottomSheet() {
  const { showBottomSheet, showBottomSheetAction, handleCloseBottomSheet } = useSheetService();
  const isBottomSheetOpen = useContext(IsSheetOpenContext);
  return { showBottomSheet, showBottomSheetAction, handleCloseBottomSheet, isBottomSheetOpen };
}
