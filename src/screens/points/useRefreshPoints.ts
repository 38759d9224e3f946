import { ACTIVE_VOUCHER_QUERY, POINTS_QUERY, VOUCHER_QUERY } from '@/api';
import { useRefetchActive } from '@/client/useRefetchActive';

const QUERIES = [POINTS_QUERY, VOUCHER_QUERY, ACTIVE_VOUCHER_QUERY];

/** Returns a function that refetches what an activation or a cancellation changes, wherever it's on screen. */
export const useRefreshPoints = () => useRefetchActive(QUERIES);
