import { createContext, useContext } from 'react';
import { requiredContext } from '@/utils/requiredContext';
import type { SheetService } from './sheetService';

/** Opens and closes the shared sheet; it never changes, so its readers don't redraw when a sheet opens. */
export const [SheetServiceContext, useSheetService] = requiredContext<SheetService>('BottomSheetProvider');
export const IsSheetOpenContext = createContext(false);

/** The one sheet that any code can open. */
export function useBottomSheet() {
  const { showBottomSheet, showBottomSheetAction, handleCloseBottomSheet } = useSheetService();
  const isBottomSheetOpen = useContext(IsSheetOpenContext);
  return { showBottomSheet, showBottomSheetAction, handleCloseBottomSheet, isBottomSheetOpen };
}
