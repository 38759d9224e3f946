import { ACTIVE_VOUCHER_QUERY, POINTS_QUERY, VOUCHER_QUERY } from '@/api';
import { useRefetchActive } from '@/client/useRefetchActive';

const QUERIES = [POINTS_QUERY, VOUCHER_QUERY, ACTIVE_VOUCHER_QUERY];

/** Asks again for all that a trade changes, wherever it shows. */
export const useRefreshPoints = () => useRefetchActive(QUERIES);
