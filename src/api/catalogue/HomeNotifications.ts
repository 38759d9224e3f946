/*
 * Loads home notifications, each with its image, validity dates and action.
 */
import { gql } from '@/client/gql';
import { queryHook, type Operation } from '@/client/operations';
import { ACTION_FIELDS } from '@/api/selections';
import type { HomeNotificationsQuery, HomeNotificationsQueryVariables } from '@/api/types.generated';

/**
 * Both variables are nullable, so either filter can be left out. The dates and the active flag are
 * returned as data; the query sends no date condition.
 */
export const HOME_NOTIFICATIONS_QUERY: Operation<HomeNotificationsQuery, HomeNotificationsQueryVariables> = gql`
  query HomeNotifications($type: HomeNotificationType, $storeId: ID) {
    homeNotifications(type: $type, storeId: $storeId) {
      storeId
      ecommerceId
      storeEcommerceId
      image
      initialDate
      finalDate
      active
      type
      action {
        ${ACTION_FIELDS}
      }
    }
  }
`;

export const useHomeNotificationsQuery = queryHook(HOME_NOTIFICATIONS_QUERY);
