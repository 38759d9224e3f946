import { FIRST_WALLET_BENEFIT_QUERY, useCouponStatusQuery, WALLET_BENEFITS_QUERY } from '@/api';
import type { CouponStatusQuery } from '@/api/types.generated';
import { useRefetchActive } from '@/client/useRefetchActive';

export type CouponStatus = NonNullable<CouponStatusQuery['benefitInWallet']>;

/** Every list that shows a coupon's status. */
export const WALLET_LISTS = [WALLET_BENEFITS_QUERY, FIRST_WALLET_BENEFIT_QUERY];

interface Watch {
  skip: boolean;
  /** Whether an answer differs from what the screen shows. */
  isNews: (status: CouponStatus) => boolean;
  onNews?: (status: CouponStatus) => void;
}

/** Asks for a coupon's status every second: tills and activations change it without telling. News renew the lists. */
export function useCouponWatch(benefitId: string, { skip, isNews, onNews }: Watch) {
  const refetchLists = useRefetchActive(WALLET_LISTS);
  useCouponStatusQuery({
    variables: { benefitInWalletId: benefitId },
    fetchPolicy: 'no-cache',
    pollInterval: 1000,
    skip,
    onCompleted: ({ benefitInWallet: status }) => {
      if (skip || !status || !isNews(status)) return;
      onNews?.(status);
      void refetchLists();
    },
  });
}
