import { enableSalesReactiveVar } from '@/client/local/persistedVariables';
import { useReactiveState } from './useReactiveState';

/** Whether the online shop may sell. A refusal lasts until the app starts anew. */
export const useEnableSales = () => useReactiveState(enableSalesReactiveVar);
