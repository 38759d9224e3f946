import { ACTIVE_VOUCHER_QUERY, POINTS_QUERY, VOUCHER_QUERY } from '@/api';
import { useRefetchActive } from '@/client/useRefetchActive';

const QUERIES = [POINTS_QUERY, VOUCHER_QUERY, ACTIVE_VOUCHER_QUERY];

/** Refetches everything that a trade changes, wherever it's on screen. */
export const useRefreshPoints = () => useRefetchActive(QUERIES);
