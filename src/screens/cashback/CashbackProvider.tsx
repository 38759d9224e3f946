/*
 * Holds the open flag of the confirmation sheet and renders the sheet once, beside the children,
 * so that a button anywhere among them can open it through the context.
 */
import type { ReactNode } from 'react';
import { useToggle } from '@/hooks/useToggle';
import { CashbackContext } from './CashbackContext';
import { ConfirmCancelSheet } from './ConfirmCancelSheet';

export function CashbackProvider({ children }: { children: ReactNode }) {
  const [showConfirmCancelSheet, toggleShowConfirmCancelSheet] = useToggle();
  return (
    <CashbackContext value={{ showConfirmCancelSheet, toggleShowConfirmCancelSheet }}>
      {children}
      <ConfirmCancelSheet />
    </CashbackContext>
  );
}
