/*
 * Asks whether an app version on a given operating system needs updating, and where the store page
 * is.
 */
import { gql } from '@/client/gql';
import { queryHook, type Operation } from '@/client/operations';
import type { CheckUpdateQuery, CheckUpdateQueryVariables } from '@/api/types.generated';

/**
 * The variables are snake_case to match the schema, and all three are required.
 */
export const CHECK_UPDATE_QUERY: Operation<CheckUpdateQuery, CheckUpdateQueryVariables> = gql`
  query CheckUpdate($os: OS!, $os_version: String!, $app_version: String!) {
    checkUpdate(os: $os, os_version: $os_version, app_version: $app_version) {
      status
      store_url
    }
  }
`;

export const useCheckUpdateQuery = queryHook(CHECK_UPDATE_QUERY);
