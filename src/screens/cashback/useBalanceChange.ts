import { GET_USER_CASHBACK_HOME_QUERY, GET_USER_CASHBACK_QUERY } from '@/api';
import { writeCashbackAmounts } from '@/api/cashback/GetUserCashbackHome';
import type { GetUserCashbackHomeQuery } from '@/api/types.generated';
import { useRefetchActive } from '@/client/useRefetchActive';

const BALANCES = [GET_USER_CASHBACK_QUERY, GET_USER_CASHBACK_HOME_QUERY];

type Amounts = GetUserCashbackHomeQuery['getUserCashback'] | undefined;

/** Ends an activation or an inactivation by the amounts that it answered with, and tells whether it took place. */
export function useBalanceChange() {
  const refetchBalances = useRefetchActive(BALANCES);

  return async (amounts: Amounts) => {
    writeCashbackAmounts(amounts);
    // Also after a failure: it may be the answer alone that was lost.
    const refetched = refetchBalances();
    if (amounts) await refetched;
    return Boolean(amounts);
  };
}
