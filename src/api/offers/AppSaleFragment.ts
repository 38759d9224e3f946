/*
 * Holds the sale fields that the sales list and the home query share, so that a sale has the same
 * shape in both.
 */
import { gql } from '@/client/gql';
import type { Fragment } from '@/client/operations';
import type { AppSaleFragment } from '@/api/types.generated';

/**
 * A query that spreads this must also append it to its own text. The name after the spread has to
 * match the one declared here.
 */
export const APP_SALE_FRAGMENT: Fragment<AppSaleFragment> = gql`
  fragment AppSaleFragment on AppSale {
    id
    name
    activated
    activated_at
    activatable
    additional_points_rate
    cashback_absolute
    cashback_percentage
    discount_percentage
    discounted_price
    end_date
    end_time
    flash
    image_url
    favorited
    group_id
    sku
    maximum_per_client
    minimum_per_client
    measure_unit
    product_type
    pay
    price
    processing_units {
      packaging_unit
      proportional_amount
      proportional_unit
      quantity_packaging
      relative_price
    }
    take
    type
    tag {
      active
      image
    }
  }
`;
