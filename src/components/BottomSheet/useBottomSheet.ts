import { createContext, useContext } from 'react';
import type { SheetService } from './sheetService';

export const SheetServiceContext = createContext<SheetService | null>(null);
export const IsSheetOpenContext = createContext(false);

/** Opens and closes the shared sheet; it never changes, so its readers don't redraw when a sheet opens. */
export function useSheetService(): SheetService {
  const service = useContext(SheetServiceContext);
  if (!service) throw new Error('useBottomSheet must be used within a BottomSheetProvider');
  return service;
}

/** The one sheet that any code can open. */
export function useBottomSheet() {
  const { showBottomSheet, showBottomSheetAction, handleCloseBottomSheet } = useSheetService();
  const isBottomSheetOpen = useContext(IsSheetOpenContext);
  return { showBottomSheet, showBottomSheetAction, handleCloseBottomSheet, isBottomSheetOpen };
}
