import { gql } from '@/client/gql';
import { cacheAccess } from '@/client/cache';
import { lazyQueryHook, queryHook, type Operation } from '@/client/operations';
import { CONSUMER_FIELDS } from '@/api/selections';
import type { MeQuery, MeQueryVariables } from '@/api/types.generated';

export const ME_QUERY: Operation<MeQuery, MeQueryVariables> = gql`
  query Me {
    me {
      ${CONSUMER_FIELDS}
    }
  }
`;

export const useMeQuery = queryHook(ME_QUERY);
export const useMeLazyQuery = lazyQueryHook(ME_QUERY);

/** Caches a consumer as the result of `Me`, which updates every screen at once. */
export const writeMeCache = (me: MeQuery['me']) => cacheAccess.writeQuery(ME_QUERY, { me });
