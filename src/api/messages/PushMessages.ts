import { gql } from '@/client/gql';
import { lazyQueryHook, queryHook, type Operation } from '@/client/operations';
import type { PushMessagesQuery, PushMessagesQueryVariables } from '@/api/types.generated';

export const PUSH_MESSAGES_QUERY: Operation<PushMessagesQuery, PushMessagesQueryVariables> = gql`
  query PushMessages($initialDate: String!, $finalDate: String!) {
    pushMessages(initialDate: $initialDate, finalDate: $finalDate) {
      __typename
      pushMessages {
        id
        title
        body
        read
        createdAt
        appAction {
          __typename
          ... on ActionViewDepartment {
            departmentId
            slug
            brandIds
            search
            sortBy
            minimumPrice
            maximumPrice
          }
          ... on ActionExternalLink {
            to
          }
          ... on ActionInternalPage {
            to
          }
          ... on ActionViewProduct {
            productId
            slug
          }
          ... on ActionViewCombo {
            comboId
            slug
          }
          ... on ActionSearch {
            brandIds
            search
            sortBy
            minimumPrice
            maximumPrice
          }
          ... on ActionViewSales {
            offersScheduleId
          }
          ... on ActionViewFlyer {
            flyerId
          }
          ... on ActionViewFetchCustomUrl {
            type
          }
          ... on ActionViewCampaignSales {
            campaignId
          }
          ... on ActionViewOmniCampaignSales {
            omniCampaignId
          }
          ... on ActionViewFetchExternalUrl {
            to
          }
          ... on ActionViewOrder {
            orderId
          }
        }
      }
    }
  }
`;

export const usePushMessagesQuery = queryHook(PUSH_MESSAGES_QUERY);
export const usePushMessagesLazyQuery = lazyQueryHook(PUSH_MESSAGES_QUERY);
