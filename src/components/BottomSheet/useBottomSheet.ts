import { createContext, useContext } from 'react';
import { requiredContext } from '@/utils/requiredContext';
import type { SheetService } from './sheetService';

/**
 * Opens and closes the shared sheet. The value is stable, so opening a sheet doesn't re-render the components that use
 * it.
 */
export const [SheetServiceContext, useSheetService] = requiredContext<SheetService>('BottomSheetProvider');
export const IsSheetOpenContext = createContext(false);

/** The shared sheet, which any code can open. */
export function useBottomSheet() {
  const { showBottomSheet, showBottomSheetAction, handleCloseBottomSheet } = useSheetService();
  const isBottomSheetOpen = useContext(IsSheetOpenContext);
  return { showBottomSheet, showBottomSheetAction, handleCloseBottomSheet, isBottomSheetOpen };
}
