import { FIRST_WALLET_BENEFIT_QUERY, useCouponStatusQuery, WALLET_BENEFITS_QUERY } from '@/api';
import type { CouponStatusQuery } from '@/api/types.generated';
import { useRefetchActive } from '@/client/useRefetchActive';

export type CouponStatus = NonNullable<CouponStatusQuery['benefitInWallet']>;

/** Every list that shows a coupon's status. */
export const WALLET_LISTS = [WALLET_BENEFITS_QUERY, FIRST_WALLET_BENEFIT_QUERY];

interface WatchOptions {
  skip: boolean;
  /** Whether a status differs from what the screen shows. */
  hasChanged: (status: CouponStatus) => boolean;
  onChange?: (status: CouponStatus) => void;
}

/**
 * Polls a coupon's status every second, because tills and activations change it silently. A change refetches the lists.
 */
export function useCouponWatch(benefitId: string, { skip, hasChanged, onChange }: WatchOptions) {
  const refetchLists = useRefetchActive(WALLET_LISTS);
  useCouponStatusQuery({
    variables: { benefitInWalletId: benefitId },
    fetchPolicy: 'no-cache',
    pollInterval: 1000,
    skip,
    onCompleted: ({ benefitInWallet: status }) => {
      if (skip || !status || !hasChanged(status)) return;
      onChange?.(status);
      void refetchLists();
    },
  });
}
