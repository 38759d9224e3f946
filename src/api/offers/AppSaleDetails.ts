/*
 * Fetches a single sale by its id, for use where more is needed than a list of sales gives.
 */
import { gql } from '@/client/gql';
import { queryHook, type Operation } from '@/client/operations';
import type { AppSaleDetailsQuery, AppSaleDetailsQueryVariables } from '@/api/types.generated';

/**
 * Selects the fields of APP_SALE_FRAGMENT by hand and adds units, personalized and shareMessage. A
 * field added to the fragment doesn't show up here by itself, so one that both need goes in both
 * places.
 */
export const APP_SALE_DETAILS_QUERY: Operation<AppSaleDetailsQuery, AppSaleDetailsQueryVariables> = gql`
  query AppSaleDetails($appSaleId: ID!) {
    appSale(id: $appSaleId) {
      id
      name
      activated
      activated_at
      activatable
      favorited
      group_id
      sku
      additional_points_rate
      cashback_absolute
      cashback_percentage
      discount_percentage
      discounted_price
      end_date
      end_time
      flash
      image_url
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
      units {
        _id
      }
      personalized
      shareMessage
    }
  }
`;

export const useAppSaleDetailsQuery = queryHook(APP_SALE_DETAILS_QUERY);
