/*
 * Loads the app's terms with their version, type and label, through an immediate or a lazy hook;
 * it takes no variables.
 */
import { gql } from '@/client/gql';
import { lazyQueryHook, queryHook, type Operation } from '@/client/operations';
import type { AppTermsQuery, AppTermsQueryVariables } from '@/api/types.generated';

export const APP_TERMS_QUERY: Operation<AppTermsQuery, AppTermsQueryVariables> = gql`
  query AppTerms {
    appTerms {
      version
      content
      type
      label
    }
  }
`;

export const useAppTermsQuery = queryHook(APP_TERMS_QUERY);
export const useAppTermsLazyQuery = lazyQueryHook(APP_TERMS_QUERY);
