import { enableSalesReactiveVar } from '@/client/local/persistedVariables';
import { useReactiveState } from './useReactiveState';

/** Whether the online shop may sell. After a refusal, it can't until a cart loads again or the app restarts. */
export const useEnableSales = () => useReactiveState(enableSalesReactiveVar);
