/*
 * Carries whether the confirmation sheet is open, and the function that changes it.
 */
import { requiredContext } from '@/utils/requiredContext';

export const [CashbackContext, useCashback] = requiredContext<{
  showConfirmCancelSheet: boolean;
  toggleShowConfirmCancelSheet: (open?: boolean) => void;
}>('CashbackProvider');
