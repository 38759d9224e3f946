import type { ApolloClient } from '@apollo/client';
import {
  ACTIVE_VOUCHER_QUERY,
  ECONOMIZOMETER_QUERY,
  FIRST_WALLET_BENEFIT_QUERY,
  GET_USER_CASHBACK_HOME_QUERY,
  GET_USER_CASHBACK_QUERY,
  HOME_ECONOMIZOMETER_QUERY,
  POINTS_QUERY,
} from '@/api';
import { refreshActive } from '@/client/refreshActive';

/** Paged lists aren't among them: a refresh would take shoppers back to the first page. */
const QUERIES = [
  FIRST_WALLET_BENEFIT_QUERY,
  GET_USER_CASHBACK_QUERY,
  GET_USER_CASHBACK_HOME_QUERY,
  HOME_ECONOMIZOMETER_QUERY,
  ECONOMIZOMETER_QUERY,
  POINTS_QUERY,
  ACTIVE_VOUCHER_QUERY,
];

/** Refreshes what a purchase in a store changes: it uses coupon, cashback and voucher, and earns points and savings. */
export const refreshAfterPurchase = (client: ApolloClient) => refreshActive(client, QUERIES);
