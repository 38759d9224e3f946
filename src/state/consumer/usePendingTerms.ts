import { useState } from 'react';
import { useAppTermsQuery, useUpdateConsumerMutation } from '@/api';
import type { AppTermsQuery } from '@/api/types.generated';
import { deviceId } from '@/client/deviceId';
import { useOnSessionEnd } from '@/hooks/useOnSessionEnd';
import type { Consumer } from './ConsumerContext';

export type Term = NonNullable<AppTermsQuery['appTerms']>[number];

/** The terms in force that this consumer hasn't accepted. One without a text can't be accepted. */
export const findPendingTerms = (terms: readonly Term[], { lastAcceptedTerms }: Pick<Consumer, 'lastAcceptedTerms'>) =>
  terms.filter(
    ({ type, version, content }) =>
      content && !lastAcceptedTerms?.some((accepted) => accepted.type === type && accepted.version === version),
  );

const keyOf = ({ type, version }: Term) => `${type} ${version}`;

export function usePendingTerms(consumer: Consumer | null) {
  const terms = useAppTermsQuery({ skip: !consumer?.isConfirmed }).data?.appTerms ?? [];
  const [update] = useUpdateConsumerMutation({ onError: (error) => console.log('Terms not accepted:', error) });
  // Accepted terms don't come up again in the same session, even if saving that has failed.
  const [acceptedNow, setAcceptedNow] = useState<string[]>([]);
  useOnSessionEnd(() => setAcceptedNow([]));

  return {
    pendingTerms: consumer
      ? findPendingTerms(terms, consumer).filter((term) => !acceptedNow.includes(keyOf(term)))
      : [],
    acceptTerm(term: Term) {
      setAcceptedNow([...acceptedNow, keyOf(term)]);
      const { type, version } = term;
      void update({ variables: { data: {}, acceptedTerms: [{ type, version, imei: deviceId() }] } });
    },
  };
}
