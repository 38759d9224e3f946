/*
 * Defines the summary of a purchase, with its totals, date and unit, for the list of purchases.
 */
import { gql } from '@/client/gql';
import type { Fragment } from '@/client/operations';
import type { PurchaseFragment } from '@/api/types.generated';

export const PURCHASE_FRAGMENT: Fragment<PurchaseFragment> = gql`
  fragment PurchaseFragment on EconomizometerPurchase {
    purchase_id
    total_spend
    total_discount
    date
    unit {
      name
    }
  }
`;
